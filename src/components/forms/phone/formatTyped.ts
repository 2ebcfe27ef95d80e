import { AsYouType, parseIncompletePhoneNumber } from 'libphonenumber-js/max';

import { dropFormerPrefix } from '@/content/phoneNumbers/dropFormerPrefix';
import { PhoneUtils } from '@/content/phoneNumbers/PhoneUtils';

const isDigit = (character: string | undefined) => character !== undefined && /\d/.test(character);

/** Where one character went missing between two texts, or -1 if something else changed. */
function findDeletion(before: string, after: string): number {
  if (after.length !== before.length - 1) return -1;
  const mismatch = Array.from(after).findIndex((character, index) => character !== before[index]);
  const index = mismatch < 0 ? after.length : mismatch;
  return before.slice(0, index) + before.slice(index + 1) === after ? index : -1;
}

/** As far as it goes. A plus sign stays: without it the country's code would count as part of a number of the region. */
export function formatNumber(text: string, region: string): string {
  const digits = parseIncompletePhoneNumber(text);
  return digits.startsWith('+') ? new AsYouType().input(digits) : PhoneUtils.formatPhoneNumber(digits, region);
}

/** For a whole number that begins with "+" or "00", as contacts hold it: its country, and how it is written there. */
export function readInternational(text: string) {
  const number = dropFormerPrefix(parseIncompletePhoneNumber(text).replace(/^00/, '+'));
  const region = number.startsWith('+') ? PhoneUtils.detectRegionCode(number) : undefined;
  if (!region || !PhoneUtils.isPhoneValidForRegion(number, region)) return undefined;
  return { region, national: PhoneUtils.formatPhoneNumberWithCountryCode(number, region) };
}

/**
 * Formats what the guest typed. The formatter would bring back a bracket, blank or dash that was just deleted, and deleting
 * would go no further: the digit before it goes instead.
 */
export function formatTyped(before: string, after: string, region: string): string {
  const index = findDeletion(before, after);
  if (index < 0 || isDigit(before[index])) return formatNumber(after, region);
  const kept = before.slice(0, index).replace(/\d(\D*)$/, '$1') + before.slice(index + 1);
  return formatNumber(kept, region);
}
