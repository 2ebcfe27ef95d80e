import { toPlainText } from '@/content/markup/toPlainText';
import type { LegalCopyItem } from '@/content/types';

/** What a guest has agreed to. Each of the first four is a box of its own. */
export interface EnrollmentOptInType {
  email: boolean;
  aboutMyStay: boolean;
  brandOffers: boolean;
  zandoroRewards: boolean;
  sms: boolean;
  zandoroOffers: boolean;
}

type OptIn = keyof EnrollmentOptInType;

/**
 * Editors write the boxes, and nothing but their words tells what each is about. The narrower matter comes first: news
 * about a stay may come by email too, and agree to no other email.
 */
const matters: readonly [OptIn, RegExp][] = [
  ['aboutMyStay', /about my stay/],
  ['brandOffers', /brand offer/],
  ['sms', /sms|text message|text me/],
  ['email', /e-?mail/],
];
const programmes: readonly [OptIn, RegExp][] = [
  ['zandoroRewards', /zandoro rewards/],
  ['zandoroOffers', /zandoro offer/],
];

const readWords = (html?: string | null): string =>
  toPlainText((html ?? '').replaceAll('<', ' <'))
    .replaceAll(/\s+/g, ' ')
    .toLowerCase();

/** First the id and the title. */
const readTexts = ({ id, name, description }: LegalCopyItem): [heading: string, smallPrint: string] => [
  `${readWords(id?.html)} ${readWords(name?.html)}`,
  readWords(description?.html),
];

/** What the small print mentions counts only where the heading says nothing. */
function findOptIns(policy: LegalCopyItem): OptIn[] {
  const texts = readTexts(policy);
  const telling = texts.find((text) => matters.some(([, words]) => words.test(text))) ?? '';
  const matter = matters.find(([, words]) => words.test(telling));
  const named = programmes.filter(([, words]) => words.test(texts.join(' ')));
  return [...(matter ? [matter] : []), ...named].map(([optIn]) => optIn);
}

/** Only boxes that could have stayed empty say what a guest wants. */
export function extractOptInType(policies: readonly LegalCopyItem[]): EnrollmentOptInType {
  const agreed = policies.filter((policy) => policy.checkboxStatus && !policy.makeItRequired).flatMap(findOptIns);
  return {
    email: agreed.includes('email'),
    aboutMyStay: agreed.includes('aboutMyStay'),
    brandOffers: agreed.includes('brandOffers'),
    zandoroRewards: agreed.includes('zandoroRewards'),
    sms: agreed.includes('sms'),
    zandoroOffers: agreed.includes('zandoroOffers'),
  };
}

export const resolvePersonalInformationProtectionOptIn = (policies: readonly LegalCopyItem[]): boolean =>
  policies.some((policy) => policy.checkboxStatus && readTexts(policy).join(' ').includes('personal information'));
