/*
 * Shows whether stays earn points or a partner's miles, and saves a change of that. The choices
 * are read from the member's aliases, edited in the sheet, and turned back into an alias update on
 * apply. Names of partners come from the app's configuration, which supplies both the summary and
 * the sheet's list.
 */
import { createEarningPreferencesApplyEvent } from '@/analytics/events/preferencesEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import type { MemberProfile } from '@/auth/member/memberProfile';
import { MemberLeftError } from '@/auth/session/asMember';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';

import { PreferenceItem } from '../PreferenceItem';
import { PreferenceSection } from '../PreferenceSection';
import { PreferencesIds } from '../PreferencesIds';
import { useSheetChoices } from '../useSheetChoices';
import { useUpdateMemberPreferences } from '../useUpdateMemberPreferences';
import { buildAliasUpdate, findPartnerAlias, readEarningChoices } from './earningChoices';
import { EarningPreferencesEdit } from './EarningPreferencesEdit';

const TEXTS = 'preferences.earning';

/** Whether stays bring the programme's own points or a partner's miles. */
export function EarningPreferences({ member }: { member: MemberProfile }) {
  const { t } = useLocale();
  const partners = useAppConfig().airlineMilesPartners.defaultPartnerList;
  const saved = readEarningChoices(member.aliases);
  // The section's link gets edit; the rest goes to the sheet as it is.
  const { edit, ...sheet } = useSheetChoices(saved);
  const { updateMemberPreferences } = useUpdateMemberPreferences();

  /** The sheet closes after a failure too. The choices are still in it when it opens again. */
  const apply = async () => {
    // Errors end in this function, so its caller sees a normal finish even when the save has
    // failed.
    try {
      await updateMemberPreferences({
        getChanges: ({ aliases }) => {
          // The id comes from the aliases handed over by the update, not from those drawn on
          // screen. Without a partner alias it is undefined. When there is nothing to change, an
          // empty list is sent.
          const change = buildAliasUpdate(sheet.choices, findPartnerAlias(aliases)?.memberAliasId);
          return { aliases: change ? [change] : [] };
        },
      });
      // Reached only after a successful save.
      dispatchEvent(createEarningPreferencesApplyEvent({ earningPreferences: sheet.choices.earningType }));
    } catch (failure) {
      // If the member has left meanwhile, the alert is skipped, as it would speak to somebody else
      // or to nobody.
      if (!(failure instanceof MemberLeftError)) showAlert(t(`${TEXTS}.errorTitle`), t(`${TEXTS}.errorMessage`));
    }
  };

  // Finds nothing for points, or for a partner that is no longer in the list. Miles then appear
  // under the general airline text instead of a name.
  const partner = partners.find(({ partnerProgramCode }) => partnerProgramCode === saved.airlineCode);
  const miles = partner?.description ?? t(`${TEXTS}.edit.airlineMiles`);
  return (
    <>
      <PreferenceSection
        description={t(`${TEXTS}.description`)}
        onEdit={edit}
        testID={PreferencesIds.earningPreferencesSection}
        title={t(`${TEXTS}.title`)}
      >
        <PreferenceItem
          label={t(`${TEXTS}.items.pointType.label`)}
          testID={PreferencesIds.pointTypePreferenceItem}
          value={saved.earningType === 'miles' ? miles : t(`${TEXTS}.edit.zandoroRewardsPoints`)}
        />
      </PreferenceSection>
      <EarningPreferencesEdit
        {...sheet}
        airlineOptions={partners.map(({ partnerProgramCode, description }) => ({
          label: description,
          value: partnerProgramCode,
        }))}
        onApply={apply}
      />
    </>
  );
}
