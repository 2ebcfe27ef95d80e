/*
 * Builds a member's loyalty profile section by section. profileSections maps each flag to a
 * function of the member and today's day number, and each function returns an object of fields.
 * Person and tier fields stand directly in that object, while the other sections sit under a key
 * of their own.
 */
import { toIso } from '../world/dates';
import { levels, type Member } from '../world/members';
import { awardPoints } from '../world/ratePlans';

/** The loyalty profile, in the sections that a caller may ask for. */

const NEVER = '4000-12-31';

/**
 * Ids are counted from 132 and from 135, so they stay distinct for up to three tiers; a fourth
 * would give TESSARO 135 as well. The keys arrive as strings, and without Number the sum 100 + '1'
 * would be '1001'.
 */
const awards = Object.entries(awardPoints).flatMap(([tier, points], index) => [
  { name: 'NIVARO', type: 'FNS', tier: 100 + Number(tier), points, id: 135 + index },
  { name: 'TESSARO', type: 'PAC', tier: 100 + Number(tier), points: points / 5, id: 132 + index },
]);

const redemptionTiers = awards.map(({ name, type, tier, points, id }) => ({
  redemptionItemId: id,
  typeCode: 'A',
  redemptionItemCode: `${name}-TIER${tier}`,
  currencyRequired: points,
  nightsRequired: points,
  type,
  tier,
}));

/**
 * Level B doesn't end. Other levels last until the end of next year: any day in 2030 gives
 * 2031-12-31.
 */
const getEndDate = (levelCode: string, today: number): string =>
  levelCode === 'B' ? NEVER : `${Number(toIso(today).slice(0, 4)) + 1}-12-31`;

/**
 * Relies on levels being sorted upward, since the next entry is taken as the next goal. At the top
 * there is none, so earningTier is left out and aspirationTiers is empty. An unknown level gives
 * place -1: the member is then described by the first level, with that same level as the next
 * goal. Rollover counts what exceeds full tens, so 23 nights give 3, and 20 give 0.
 */
function describeLevels(member: Member, today: number) {
  const place = levels.findIndex(({ code }) => code === member.level);
  const level = levels[place] ?? levels[0];
  const next = levels[place + 1];
  const current = { tierCode: level.code, description: level.name, endDate: getEndDate(level.code, today) };
  return {
    currentTier: {
      ...current,
      startDate: member.enrolledOn,
      rolloverNights: member.nights > 10 ? member.nights % 10 : 0,
    },
    projectedTier: current,
    ...(next && {
      earningTier: {
        tierCode: next.code,
        description: next.name,
        counterTypeCode: 'Nights',
        accruedAmount: member.nights,
        requiredAmount: next.nights,
      },
    }),
    aspirationTiers: levels.slice(place + 1).map(({ code, name, nights }) => ({
      tierCode: code,
      typeCode: 'Earned',
      description: name,
      accruedAmount: member.nights,
      requiredAmount: nights,
    })),
    redemptionTierInfo: redemptionTiers,
  };
}

/**
 * The member's own enrolment is spread after the defaults and replaces them, but not the two
 * fields below it.
 */
const describePerson = (member: Member) => ({
  accountNumber: member.number,
  firstName: member.firstName,
  lastName: member.lastName,
  birthDate: member.birthDate,
  enrollmentCode: '',
  enrollmentDateTime: member.enrolledOn,
  enrollmentDeviceTypeCode: 'Mobile',
  enrollmentLocation: '',
  enrollmentSourceCode: 'IPRO',
  ...member.enrolment,
  accountStatusCode: 'A',
  isCaesarsRewardsMember: member.isCaesarsRewardsMember,
});

/** Each section by the flag that asks for it. */
export const profileSections: { [flag: string]: (member: Member, today: number) => object } = {
  includeProfile: describePerson,
  includeTiers: describeLevels,
  includeAddresses: ({ addresses }) => ({ addresses }),
  includeAliases: ({ aliases }) => ({ aliases }),
  includePreferences: ({ preferences }) => ({ preferences }),
  includeEmails: ({ emails }) => ({ emails }),
  includePhones: ({ phones }) => ({ phones }),
  includeMemberLists: ({ lists }) => ({ lists: lists.map((code) => ({ code })) }),
  includePaymentCardAccounts: ({ cards }) => ({ paymentCardAccounts: cards.map((typeCode) => ({ typeCode })) }),
  // The forfeiture date, 540 days ahead, is given only when there are points to lose.
  includeCurrencies: ({ points }, today) => ({
    currencies: [
      { typeCode: 'POINTS', available: points, ...(points > 0 && { pointForfeitureDate: toIso(today + 540) }) },
    ],
  }),
  // A tenth of the points expires in 210 days, rounded: 1,234 points give 123. Without points the
  // section is an empty object.
  includePointExpiry: ({ points }, today) =>
    points > 0 ? { pointExpiryInfo: { available: Math.round(points / 10), expirationDate: toIso(today + 210) } } : {},
};
