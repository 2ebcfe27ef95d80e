/*
 * Decides whether to ask for marketing preferences and, if so, stores the answers in the guest
 * information. Members are judged by the preferences in their profile, guests by their country.
 * Each box updates its own field.
 */
import { useMemberData } from '@/auth/member/useMemberData';
import { useLocale } from '@/content/useLocale';
import { MemberProfileCodes } from '@/services/member/MemberProfileCodes';
import type { MemberPreference } from '@/services/member/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectGuestInformation, updateGuestInformation } from '@/store/slices/bookingSlice';

import { BookingSection } from '../BookingSection';
import { MarketingPreferencesCheckboxes } from './MarketingPreferencesCheckboxes';

const { CP_ZR_MARKETING, CP_3RD_PARTY_MARKETING } = MemberProfileCodes;

/** A refusal counts as well: nobody is asked twice. */
const hasMarketingPreferenceSet = (preferences: MemberPreference[] | null | undefined): boolean =>
  (preferences ?? []).some(
    ({ preferenceRuleCode, preferenceRuleDetailCode }) =>
      preferenceRuleCode === 'CP' &&
      (preferenceRuleDetailCode === CP_ZR_MARKETING || preferenceRuleDetailCode === CP_3RD_PARTY_MARKETING),
  );

/** Asks members who haven't said yet, and guests from abroad. For the screen to leave out where a room is only held. */
export function MarketingSection({ isSignedIn }: { isSignedIn: boolean }) {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const { memberProfile, isLoading } = useMemberData();
  // The default covers only an undefined country, so a guest who hasn't chosen one isn't asked.
  const { country = 'US', subscribeMarketing, subscribeThirdParty } = useAppSelector(selectGuestInformation) ?? {};
  // A member's country plays no part, and a profile without preferences means asking. For guests
  // the code is compared as it stands: 'CA' asks, 'US' does not.
  const isAsked = isSignedIn ? !hasMarketingPreferenceSet(memberProfile.preferences) : country !== 'US';
  // Waiting for the profile keeps the section from showing and then vanishing for a member who has
  // already answered. The return stands after the hooks, which must run on every render.
  if (isLoading || !isAsked) return null;
  return (
    <BookingSection title={t('book.marketingPreferences.title')}>
      <MarketingPreferencesCheckboxes
        onToggleMarketing={(isWanted) => dispatch(updateGuestInformation({ subscribeMarketing: isWanted }))}
        onToggleThirdParty={(isWanted) => dispatch(updateGuestInformation({ subscribeThirdParty: isWanted }))}
        subscribeMarketing={subscribeMarketing ?? false}
        subscribeThirdParty={subscribeThirdParty ?? false}
      />
    </BookingSection>
  );
}
