/*
 * Lays out the sheet for the room wishes: bed type, accessibility, smoking and corporate code. The
 * choices live with the caller; each control sends its own field through choose and is drawn again
 * from the result. Apply needs both a change and a code that is not invalid, so a wrong code also
 * holds back changes to the other wishes.
 */
import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { useRef } from 'react';

import { isCorporateCodeInvalid } from '@/booking/rates/specialRates';
import { RadioRow } from '@/components/forms/choice/RadioRow';
import { useLocale } from '@/content/useLocale';

import { CheckboxOption } from '../CheckboxOption';
import { EditPreferenceModal } from '../EditPreferenceModal';
import { PreferenceGroup } from '../PreferenceGroup';
import { PreferencesIds } from '../PreferencesIds';
import type { SheetChoices } from '../useSheetChoices';
import { CorporateCodeField } from './CorporateCodeField';
import { type RoomWishes, roomTypes } from './roomWishes';

const TEXTS = 'preferences.roomType';
/**
 * The wait between the focus and the scroll. A scroll that starts before the keyboard is up would
 * end too early.
 */
const KEYBOARD_MS = 600;
/**
 * Names every wish, so that clearing leaves none of them behind. Room type, accessibility and
 * smoking get the values that readRoomWishes gives when nothing is kept, so for a member without
 * criteria clearing them makes no change.
 */
const nothing: RoomWishes = { roomType: 'noPreference', accessibility: false, smoking: false, corporateCode: '' };

/**
 * Keyed by room type: an entry added to roomTypes needs one here as well, or its row has no test
 * ID. The radio inside a row gets the same ID with "-radio" at the end.
 */
const rowIds = {
  noPreference: PreferencesIds.roomTypeNoBed,
  oneBed: PreferencesIds.roomTypeOneBed,
  twoBed: PreferencesIds.roomTypeTwoBed,
};

export function EditRoomTypePreferencesModal(props: SheetChoices<RoomWishes>) {
  const { sheetRef, choices, choose, hasChanges, onApply } = props;
  const { t } = useLocale();
  // Shared by two parts: the modal receives it for its scroll view, and the focus handler of the
  // code field scrolls through it. Should the sheet be gone when the timer fires, the ref is null
  // and nothing happens.
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);
  return (
    <EditPreferenceModal
      isApplyDisabled={!hasChanges || isCorporateCodeInvalid(choices.corporateCode)}
      onApply={onApply}
      onClearAll={() => choose(nothing)}
      ref={sheetRef}
      scrollViewRef={scrollView}
      title={t(`${TEXTS}.title`)}
    >
      <PreferenceGroup title={t(`${TEXTS}.edit.roomType.title`)}>
        {roomTypes.map((roomType) => (
          <RadioRow
            isSelected={roomType === choices.roomType}
            key={roomType}
            label={t(`${TEXTS}.edit.roomType.${roomType}`)}
            onSelect={() => choose({ roomType })}
            radioTestID={`${rowIds[roomType]}-radio`}
            testID={rowIds[roomType]}
          />
        ))}
      </PreferenceGroup>
      <PreferenceGroup title={t(`${TEXTS}.edit.accessibility.title`)}>
        <CheckboxOption
          isSelected={choices.accessibility}
          label={t(`${TEXTS}.edit.accessibility.option`)}
          onPress={() => choose({ accessibility: !choices.accessibility })}
          testID={PreferencesIds.accessibilityCheckboxOption}
        />
      </PreferenceGroup>
      <PreferenceGroup title={t(`${TEXTS}.edit.smoking.title`)}>
        <CheckboxOption
          isSelected={choices.smoking}
          label={t(`${TEXTS}.edit.smoking.option`)}
          onPress={() => choose({ smoking: !choices.smoking })}
          testID={PreferencesIds.smokingCheckboxOption}
        />
      </PreferenceGroup>
      <PreferenceGroup title={t(`${TEXTS}.edit.corporateCode.title`)}>
        <CorporateCodeField
          code={choices.corporateCode}
          onChange={(corporateCode) => choose({ corporateCode })}
          // Once the keyboard is up, the field is the last thing above it.
          onFocus={() => setTimeout(() => scrollView.current?.scrollToEnd({ animated: true }), KEYBOARD_MS)}
        />
      </PreferenceGroup>
    </EditPreferenceModal>
  );
}
