import { brands } from './brands';
import type { Alias, Member, Preference } from './members';

/** What members may wish for. Anything else is refused, as the real services do. */

const customerTypes = [
  'Group & Meeting Planner',
  'Small or Midsize Business',
  'Travel Advisor',
  'Travel Buyer/Manager',
  'Business and Leisure',
];

/** The choices that some preferences have besides none. */
const choices: { [detailCode: string]: readonly string[] } = {
  BUSTRAVTYPE: customerTypes,
  BRAND_PREF_TYPE: brands.map(({ code }) => code),
};

export const isKnownPreference = ({ preferenceRuleDetailCode, value }: Preference): boolean =>
  value === '' || (choices[preferenceRuleDetailCode]?.includes(value) ?? true);

export const isRoomWish = ({ BedQuantity, CorpCode, Smoking, accessible }: { [field: string]: unknown }): boolean =>
  [0, 1, 2].some((beds) => beds === BedQuantity) &&
  (CorpCode === null || (typeof CorpCode === 'string' && /^\d{10}$/.test(CorpCode))) &&
  [Smoking, accessible].every((wish) => typeof wish === 'boolean');

const isSameAlias = (one: Alias, other: Alias): boolean =>
  one.partnerProgramCode === other.partnerProgramCode && one.alias.trim() === other.alias.trim();

/** A partner's programme credits one member only. */
export const ownsAliases = (member: Member, members: readonly Member[]): boolean =>
  members.every(
    ({ number, aliases }) =>
      number === member.number || !aliases.some((own) => member.aliases.some((alias) => isSameAlias(own, alias))),
  );
