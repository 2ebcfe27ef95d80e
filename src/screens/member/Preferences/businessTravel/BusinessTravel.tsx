/*
 * Shows whether the member travels on business and lets it be changed in a sheet. The stored words
 * are parsed into a type, which feeds both the summary and the sheet's choices. On apply the type
 * is turned back into the stored words and saved as the BUSTRAVTYPE row.
 */
import { createBusinessTravelPreferencesApplyEvent } from '@/analytics/events/preferencesEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import type { MemberProfile } from '@/auth/member/memberProfile';
import { useLocale } from '@/content/useLocale';

import { PreferenceItem } from '../PreferenceItem';
import { buildPreferenceRows, readPreference } from '../preferenceRows';
import { PreferenceSection } from '../PreferenceSection';
import { PreferencesIds } from '../PreferencesIds';
import { useSheetChoices } from '../useSheetChoices';
import { useUpdateMemberPreferences } from '../useUpdateMemberPreferences';
import { BusinessTravelEdit } from './BusinessTravelEdit';
import { customerTypes, parseCustomerType, toStoredText } from './customerTypes';

const TEXTS = 'preferences.businessTravel';

/**
 * An empty type means no business travel. A known one such as "travelAdvisor" has its own text,
 * while words the app doesn't know get the general one for business travellers, because no
 * translation exists for them.
 */
function getSummaryKey(customerType: string): string {
  if (!customerType) return 'items.businessTravel.value';
  return customerTypes.includes(customerType) ? `edit.customerType.${customerType}` : 'edit.travelerType.option';
}

/** Whether the member travels for work, and as what. */
export function BusinessTravel({ member }: { member: MemberProfile }) {
  const { t } = useLocale();
  // "Travel Advisor" in the record becomes "travelAdvisor" here.
  const customerType = parseCustomerType(readPreference(member.preferences, 'BUSTRAVTYPE'));
  const { edit, ...sheet } = useSheetChoices({ isBusinessTraveler: customerType !== '', customerType });
  const { updateMemberPreferences } = useUpdateMemberPreferences();

  const apply = async () => {
    const { choices } = sheet;
    // An empty type is stored as an empty text, which is read back as no business travel.
    await updateMemberPreferences({
      getChanges: ({ preferences }) => ({
        preferences: buildPreferenceRows(preferences, { BUSTRAVTYPE: toStoredText(choices.customerType) }),
      }),
    });
    // A failed save throws before this line, so no event reports a choice that wasn't saved.
    dispatchEvent(
      createBusinessTravelPreferencesApplyEvent({
        travelForBusiness: choices.isBusinessTraveler,
        travelForBusinessType: choices.customerType,
      }),
    );
  };

  return (
    <>
      <PreferenceSection
        description={t(`${TEXTS}.description`)}
        onEdit={edit}
        testID={PreferencesIds.businessTravelPreferencesSection}
        title={t(`${TEXTS}.title`)}
      >
        <PreferenceItem
          label={t(`${TEXTS}.items.businessTravel.label`)}
          testID={PreferencesIds.businessTravelPreferenceItem}
          value={t(`${TEXTS}.${getSummaryKey(customerType)}`)}
        />
      </PreferenceSection>
      <BusinessTravelEdit {...sheet} onApply={apply} />
    </>
  );
}
