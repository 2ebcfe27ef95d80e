import { postEntry } from './activity';
import type { Member } from './members';

/** Each number brings its points once, to whoever claims it first. */
const vouchers = new Map<string, { points: number; isUsed?: true }>([
  ['LAKE2500', { points: 2500 }],
  ['PIER7500', { points: 7500 }],
  ['DUNE1000', { points: 1000, isUsed: true }],
]);

/** The member with the voucher's points, or why it brings none. */
export function claimVoucher(
  member: Member,
  typed: string,
  today: number,
  members: readonly Member[],
): Member | 'unknown' | 'used' {
  const number = typed.trim().toUpperCase();
  const voucher = vouchers.get(number);
  if (!voucher) return 'unknown';
  const isClaimed = members.some(({ activity }) => activity.some(({ transactionId }) => transactionId === number));
  if (voucher.isUsed || isClaimed) return 'used';
  return postEntry(member, {
    id: number,
    on: today,
    type: 'Bonus',
    description: `Voucher ${number}`,
    points: voucher.points,
  });
}
