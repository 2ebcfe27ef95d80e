import type { PreScreenOfferParams } from '@/services/reservations/types';

interface Person {
  firstName?: string;
  lastName?: string;
  email?: string;
  phone?: string;
  address?: string;
  city?: string;
  state?: string;
  zip?: string;
}

/** These fall into no letter and accent by themselves. */
const letters: Readonly<Record<string, string>> = {
  ß: 'ss',
  æ: 'ae',
  œ: 'oe',
  ø: 'o',
  ł: 'l',
  đ: 'd',
  ð: 'd',
  þ: 'th',
};

/** The partner knows the letters A to Z only: "José" is "Jose" to it. */
const toPlainLetters = (name: string): string =>
  name
    .replaceAll(/[ßæœøłđðþ]/gi, (letter) => {
      const plain = letters[letter.toLowerCase()] ?? '';
      return letter === letter.toLowerCase() ? plain : plain.charAt(0).toUpperCase() + plain.slice(1);
    })
    .normalize('NFD')
    .replaceAll(/[^A-Za-z]/g, '');

/** Digits alone, without the 1 that leads to North America. */
export const sanitizePhoneNumberDigits = (phone: string): string => {
  const digits = phone.replaceAll(/\D/g, '');
  return digits.length === 11 && digits.startsWith('1') ? digits.slice(1) : digits;
};

export const buildPreScreenRequest = (offerId: string, person: Person): Required<PreScreenOfferParams> => ({
  offerIds: offerId,
  firstName: toPlainLetters(person.firstName ?? ''),
  lastName: toPlainLetters(person.lastName ?? ''),
  primaryPhoneNumber: sanitizePhoneNumberDigits(person.phone ?? ''),
  emailAddress: person.email?.trim() ?? '',
  addressLine1: person.address?.trim() ?? '',
  city: person.city?.trim() ?? '',
  state: person.state?.trim() ?? '',
  zip: person.zip?.trim() ?? '',
});
