import type { ActivityTransaction } from '@/services/member/types';

import { countPoints, describeAward, describeEarnings, describeEntry, type Entry } from './activity';
import type { Member } from './members';
import { getStayState, type Reservation } from './reservations';

/** What every sample member has done beside staying, by days before today. */
const usual: readonly [daysAgo: number, type: Entry['type'], description: string, points: number][] = [
  [9, 'Partner', 'Rental car', 640],
  [24, 'Bonus', 'Weekend offer', 1500],
  [52, 'Adjustment', 'Points for a missing stay', 1180],
  [140, 'Purchase', 'Points bought', 2000],
  [260, 'Partner', 'Guided tour', 350],
];

/** How a sample member has come to the balance of today. What is older than the stays is told in one sum. */
export function makeSampleActivity(
  member: Member,
  stays: readonly Reservation[],
  today: number,
): ActivityTransaction[] {
  if (member.isNew) return [];
  const told = [
    ...usual.map(([daysAgo, type, description, points], index) =>
      describeEntry({ id: `${member.number}-${index}`, on: today - daysAgo, type, description, points }),
    ),
    ...stays
      .filter((stay) => getStayState(stay, today) === 'past')
      .flatMap((stay) => describeEarnings(stay, member.level)),
    ...stays.filter(({ points, cancellation }) => points > 0 && !cancellation).map(describeAward),
  ];
  const points = member.points - told.reduce((sum, transaction) => sum + countPoints(transaction), 0);
  const description = points < 0 ? 'Expired points' : 'Points carried over';
  return [
    ...told,
    describeEntry({ id: `${member.number}-former`, on: today - 880, type: 'Adjustment', description, points }),
  ];
}
