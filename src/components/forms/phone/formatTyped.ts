import { PhoneUtils } from '@/content/phoneNumbers/PhoneUtils';

const isDigit = (character: string | undefined) => character !== undefined && /\d/.test(character);

/** Where one character went missing between two texts, or -1 if something else changed. */
function findDeletion(before: string, after: string): number {
  if (after.length !== before.length - 1) return -1;
  const mismatch = Array.from(after).findIndex((character, index) => character !== before[index]);
  const index = mismatch < 0 ? after.length : mismatch;
  return before.slice(0, index) + before.slice(index + 1) === after ? index : -1;
}

/**
 * Formats what the guest typed. The formatter would bring back a bracket, blank or dash that was just deleted, and deleting
 * would go no further: the digit before it goes instead.
 */
export function formatTyped(before: string, after: string, region: string): string {
  const index = findDeletion(before, after);
  if (index < 0 || isDigit(before[index])) return PhoneUtils.formatPhoneNumber(after, region);
  const kept = before.slice(0, index).replace(/\d(\D*)$/, '$1') + before.slice(index + 1);
  return PhoneUtils.formatPhoneNumber(kept, region);
}
