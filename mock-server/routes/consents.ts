/*
 * Turns the ticked boxes of a booking into changes of the member's profile and saves them
 * together. Each agreed code replaces its earlier preference, and the mailing list and the partner
 * flag are only ever added.
 */
import { readText, type Fields } from '../request';
import type { State } from '../state';
import { SUBSCRIPTION_LIST, type Member, type Preference } from '../world/members';

/** What a guest agrees to while booking. A box that stays empty takes nothing back that was agreed before. */

const consentCodes: { [field: string]: string } = {
  optInMarketing: 'CP_ZR_MARKETING',
  optInOffers: 'CP_3RD_PARTY_MARKETING',
};

/**
 * Only "yes" and "true" count, in any case; everything else is no consent.
 */
const isYes = (fields: Fields, name: string): boolean => ['yes', 'true'].includes(readText(fields, name).toLowerCase());

function agree(preferences: readonly Preference[], code: string): Preference[] {
  const others = preferences.filter(({ preferenceRuleDetailCode }) => preferenceRuleDetailCode !== code);
  const known = preferences.find(({ preferenceRuleDetailCode }) => preferenceRuleDetailCode === code);
  // A known preference keeps its id. A new one gets the next after the highest: 9101 with no
  // preferences, 9103 after 9101 and 9102.
  const memberPreferenceId =
    known?.memberPreferenceId ?? Math.max(9100, ...preferences.map((one) => one.memberPreferenceId)) + 1;
  return [...others, { memberPreferenceId, preferenceRuleCode: 'CP', preferenceRuleDetailCode: code, value: 'true' }];
}

/**
 * Any list with this prefix counts as subscribed, so agreeing twice adds nothing.
 */
const subscribe = (lists: readonly string[]): string[] =>
  lists.some((list) => list.startsWith(SUBSCRIPTION_LIST)) ? [...lists] : [...lists, `${SUBSCRIPTION_LIST}1`];

export function giveConsents(number: string, fields: Fields, state: State): void {
  const member = state.findMember(number);
  if (!member) return;
  const agreed = Object.keys(consentCodes).filter((name) => isYes(fields, name));
  const changed: Member = {
    ...member,
    preferences: agreed.reduce<Preference[]>((all, name) => agree(all, consentCodes[name] ?? ''), member.preferences),
    lists: isYes(fields, 'includeCorvia') ? subscribe(member.lists) : member.lists,
    isCaesarsRewardsMember: member.isCaesarsRewardsMember || isYes(fields, 'caesarsEnrollFlag'),
  };
  state.saveMember(changed);
}
