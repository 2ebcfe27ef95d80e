import { useWindowDimensions } from 'react-native';

import { ZANDDropdown } from '@/components/forms/dropdown/ZANDDropdown';
import { useLocale } from '@/content/useLocale';

import { CheckboxOption } from '../CheckboxOption';
import { EditPreferenceModal } from '../EditPreferenceModal';
import { PreferenceGroup } from '../PreferenceGroup';
import { PreferencesIds } from '../PreferencesIds';
import type { SheetChoices } from '../useSheetChoices';
import { customerTypes } from './customerTypes';

export interface BusinessChoices {
  isBusinessTraveler: boolean;
  /** "" until one is chosen. */
  customerType: string;
}

const TEXTS = 'preferences.businessTravel';
/** With the list of types, which a small screen would otherwise hide under the button. */
const CONTENT_HEIGHT = 340;
const nothing: BusinessChoices = { isBusinessTraveler: false, customerType: '' };

export function BusinessTravelEdit(props: SheetChoices<BusinessChoices>) {
  const { sheetRef, choices, choose, hasChanges, onApply } = props;
  const { t } = useLocale();
  const screen = useWindowDimensions();
  const height = Math.max(0.4, Math.min(0.9, (CONTENT_HEIGHT * screen.fontScale) / screen.height));
  const { isBusinessTraveler, customerType } = choices;
  const isComplete = !isBusinessTraveler || customerType !== '';
  return (
    <EditPreferenceModal
      height={`${100 * height}%`}
      isApplyDisabled={!hasChanges || !isComplete}
      onApply={onApply}
      onClearAll={() => choose(nothing)}
      ref={sheetRef}
      title={t(`${TEXTS}.title`)}
    >
      <PreferenceGroup title={t(`${TEXTS}.edit.travelerType.title`)}>
        <CheckboxOption
          isSelected={isBusinessTraveler}
          label={t(`${TEXTS}.edit.travelerType.option`)}
          onPress={() => choose(isBusinessTraveler ? nothing : { isBusinessTraveler: true })}
          testID={PreferencesIds.businessTravelerCheckboxOption}
        />
        {isBusinessTraveler && (
          <ZANDDropdown
            label={t(`${TEXTS}.edit.customerType.label`)}
            onValueChange={(chosen) => choose({ customerType: chosen })}
            options={customerTypes.map((type) => ({ label: t(`${TEXTS}.edit.customerType.${type}`), value: type }))}
            placeholder={t(`${TEXTS}.edit.customerType.placeholder`)}
            testID={PreferencesIds.businessTravelCustomerTypeDropdown}
            value={customerType}
          />
        )}
      </PreferenceGroup>
    </EditPreferenceModal>
  );
}
