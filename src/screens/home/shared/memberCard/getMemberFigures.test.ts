/*
 * Runs getMemberFigures on partial members and compares just the fields that each row names, since
 * toMatchObject ignores the others.
 */
import { theme } from '@/components/theme/theme';

import { getMemberFigures } from './getMemberFigures';

const { member: colors } = theme.color.foreground;
const gold = { tierCode: 'G', description: 'Gold' };

// The fourth row has a tier code and a level that disagree: the code, gold, decides the colour.
test.each([
  [{}, { points: '0', memberLevel: '', freeNights: '0', color: colors.blue }],
  [
    { numNivaroNights: 7, currentTier: gold },
    { memberLevel: 'Gold', freeNights: '07', color: colors.gold },
  ],
  [
    { numNivaroNights: 10, currentTierLevel: 'PLATINUM' },
    { freeNights: '10', color: colors.platinum },
  ],
  [{ currentTier: gold, currentTierLevel: 'diamond' }, { color: colors.gold }],
  [{ currencies: [{ typeCode: 'POINTS', available: 12_345 }] }, { points: '12,345' }],
])('%j', (member, figures) => {
  expect(getMemberFigures(member as Parameters<typeof getMemberFigures>[0])).toMatchObject(figures);
});
