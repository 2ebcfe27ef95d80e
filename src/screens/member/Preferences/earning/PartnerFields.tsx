/*
 * Draws the partner dropdown and the number input as one joined block, and reports each edit to
 * the caller. The dropdown shows the partner straight from the choices, while the number goes
 * through useSheetText, which gives the text to show and the handler for typing. Nothing is saved
 * here.
 */
import { View } from 'react-native';

import type { DropdownOption } from '@/components/forms/dropdown/types';
import { ZANDDropdown } from '@/components/forms/dropdown/ZANDDropdown';
import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { useSheetText } from '@/components/ZANDBottomSheet/useSheetText';
import { useLocale } from '@/content/useLocale';
import { SheetTextField } from '@/platform/sheetTextField/SheetTextField';

import { PreferencesIds } from '../PreferencesIds';
import type { EarningChoices } from './earningChoices';

interface PartnerFieldsProps {
  choices: EarningChoices;
  /**
   * Gets the edited field alone, so the receiver has to merge it: picking a partner sends an
   * airlineCode and says nothing of the number.
   */
  choose: (chosen: Partial<EarningChoices>) => void;
  options: readonly DropdownOption[];
}

const TEXTS = 'preferences.earning.edit';

/** The partner and the member's number there, in one block. */
export function PartnerFields({ choices, choose, options }: PartnerFieldsProps) {
  const { t } = useLocale();
  const { airlineCode, membershipNumber } = choices;
  // The number is passed on as typed, blanks included; buildAliasUpdate trims it when the update
  // is built.
  const [number, typeNumber] = useSheetText(membershipNumber, (typed) => choose({ membershipNumber: typed }));
  return (
    <View>
      <ZANDDropdown
        accessibilityLabel={t(`${TEXTS}.frequentTravelPartner.label`)}
        containerStyle={upper}
        onValueChange={(code) => choose({ airlineCode: code })}
        options={options}
        placeholder={t(`${TEXTS}.frequentTravelPartner.placeholder`)}
        testID={PreferencesIds.earningAirlineDropdown}
        value={airlineCode}
      />
      <ZANDTextInput
        accessibilityLabel={t(`${TEXTS}.frequentTravelPartnerNumber.label`)}
        autoCorrect={false}
        component={SheetTextField}
        containerStyle={lower}
        onChangeText={typeNumber}
        placeholder={t(`${TEXTS}.frequentTravelPartnerNumber.placeholder`)}
        testID={PreferencesIds.earningMembershipNumberInput}
        uiState={number ? 'Completed' : 'Default'}
        value={number}
      />
    </View>
  );
}

// No style sheet: in browsers the fields' own borders would win over it.
const upper = { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, borderBottomWidth: 0 };
/**
 * The widths stay untouched here: the upper field gives up its bottom border, so the top border of
 * this one is the line between them.
 */
const lower = { borderTopLeftRadius: 0, borderTopRightRadius: 0 };
