/*
 * Lists the saved room wishes and holds the sheet that edits them. useSheetChoices is given the
 * saved wishes and supplies the choices, the changes and the way to open the sheet. Apply sends
 * the changes through setFilterCriteria and then reports the choices as an event.
 */
import { createRoomPreferencesApplyEvent } from '@/analytics/events/preferencesEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import { useLocale } from '@/content/useLocale';
import type { MemberPreferences } from '@/services/member/types';

import { PreferenceItem } from '../PreferenceItem';
import { PreferenceSection } from '../PreferenceSection';
import { PreferencesIds } from '../PreferencesIds';
import { useSheetChoices } from '../useSheetChoices';
import { EditRoomTypePreferencesModal } from './EditRoomTypePreferencesModal';
import { readRoomWishes } from './roomWishes';
import { useSetFilterCriteria } from './useSetFilterCriteria';

const TEXTS = 'preferences.roomType';

/** The room that the member likes best, and the code of the member's company. */
export function RoomTypePreferences({ preferences }: { preferences: MemberPreferences }) {
  const { t } = useLocale();
  // Read from the preferences in each render, so the items below show what is kept and not what is
  // being edited.
  const saved = readRoomWishes(preferences);
  // edit belongs to the section; the rest is spread onto the modal, which gets its onApply from
  // here.
  const { edit, ...sheet } = useSheetChoices(saved);
  const { setFilterCriteria } = useSetFilterCriteria();

  // A failed save rejects this promise before the event is sent, and the error goes on to whoever
  // called onApply.
  const apply = async () => {
    const { roomType, smoking, corporateCode } = sheet.choices;
    // The changes are enough: setFilterCriteria lays them over the wishes it has just read, so one
    // that was changed elsewhere and not here survives.
    await setFilterCriteria(sheet.changes);
    // Takes the full choices, not the changes. numberOfBeds gets the name, such as 'oneBed', and
    // nonSmokingRoom is the reverse of the tick: smoking false reports true.
    dispatchEvent(createRoomPreferencesApplyEvent({ numberOfBeds: roomType, nonSmokingRoom: !smoking, corporateCode }));
  };

  return (
    <>
      <PreferenceSection
        description={t(`${TEXTS}.description`)}
        onEdit={edit}
        testID={PreferencesIds.roomTypePreferencesSection}
        title={t(`${TEXTS}.title`)}
      >
        <PreferenceItem
          label={t(`${TEXTS}.items.roomType.label`)}
          testID={PreferencesIds.roomTypePreferenceItem}
          value={t(`${TEXTS}.edit.roomType.${saved.roomType}`)}
        />
        <PreferenceItem
          label={t(`${TEXTS}.items.accessibility.label`)}
          testID={PreferencesIds.accessibilityPreferenceItem}
          value={t(`${TEXTS}.${saved.accessibility ? 'edit.accessibility.option' : 'items.accessibility.value'}`)}
        />
        <PreferenceItem
          label={t(`${TEXTS}.items.smoking.label`)}
          testID={PreferencesIds.smokingPreferenceItem}
          value={t(`${TEXTS}.${saved.smoking ? 'edit.smoking.option' : 'items.smoking.value'}`)}
        />
        <PreferenceItem
          label={t(`${TEXTS}.items.corporateCode.label`)}
          testID={PreferencesIds.corporateCodePreferenceItem}
          value={saved.corporateCode || t(`${TEXTS}.items.corporateCode.value`)}
        />
      </PreferenceSection>
      <EditRoomTypePreferencesModal {...sheet} onApply={apply} />
    </>
  );
}
