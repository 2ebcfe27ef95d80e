/*
 * The sheet in which a member says whether they travel on business and, if so, as what. The
 * choices live with the caller: every press goes through choose and comes back as new props. Apply
 * opens up only when something has changed and the answer is complete.
 */
import { ZANDDropdown } from '@/components/forms/dropdown/ZANDDropdown';
import { useLocale } from '@/content/useLocale';

import { useSheetHeight } from '../../shared/useSheetHeight';
import { CheckboxOption } from '../CheckboxOption';
import { EditPreferenceModal } from '../EditPreferenceModal';
import { PreferenceGroup } from '../PreferenceGroup';
import { PreferencesIds } from '../PreferencesIds';
import type { SheetChoices } from '../useSheetChoices';
import { customerTypes } from './customerTypes';

/**
 * Both fields belong together: without business travel the type has to be empty, since the type is
 * what gets saved.
 */
export interface BusinessChoices {
  isBusinessTraveler: boolean;
  /** "" until one is chosen. */
  customerType: string;
}

const TEXTS = 'preferences.businessTravel';
/** With the list of types. */
const CONTENT_HEIGHT = 340;
/**
 * Used by Clear all and by unticking the box. It empties the type as well; a type left behind
 * would be saved although the box is off.
 */
const nothing: BusinessChoices = { isBusinessTraveler: false, customerType: '' };

export function BusinessTravelEdit(props: SheetChoices<BusinessChoices>) {
  const { sheetRef, choices, choose, hasChanges, onApply } = props;
  const { t } = useLocale();
  const height = useSheetHeight(0.4, CONTENT_HEIGHT);
  const { isBusinessTraveler, customerType } = choices;
  // Ticked with no type is incomplete, ticked with "travelAdvisor" is complete, and unticked is
  // complete as it stands, so business travel can be taken back.
  const isComplete = !isBusinessTraveler || customerType !== '';
  return (
    <EditPreferenceModal
      height={height}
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
