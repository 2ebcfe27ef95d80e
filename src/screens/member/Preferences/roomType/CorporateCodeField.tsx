/*
 * Takes the corporate code and cleans it before the caller sees it: each change is sanitized, then
 * cut to CORPORATE_CODE_LENGTH, then given to the handler from useSheetText. The validity of the
 * text shown decides both the error message and the look of the field.
 */
import {
  CORPORATE_CODE_LENGTH,
  isCorporateCodeInvalid,
  sanitizeCorporateCodeInput,
} from '@/booking/rates/specialRates';
import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { useSheetText } from '@/components/ZANDBottomSheet/useSheetText';
import { useLocale } from '@/content/useLocale';
import { SheetTextField } from '@/platform/sheetTextField/SheetTextField';

import { PreferencesIds } from '../PreferencesIds';

interface CorporateCodeFieldProps {
  code: string;
  onChange: (code: string) => void;
  onFocus: () => void;
}

const TEXTS = 'preferences.roomType.edit.corporateCode';

/**
 * The props stay together in kept, which leaves the name code free for the text that the field
 * shows.
 */
export function CorporateCodeField({ onFocus, ...kept }: CorporateCodeFieldProps) {
  const { t } = useLocale();
  const [code, type] = useSheetText(kept.code, kept.onChange);
  // The modal runs the same check on the code passed up to it, and disables Apply while it fails.
  const isInvalid = isCorporateCodeInvalid(code);
  return (
    <ZANDTextInput
      accessibilityLabel={t(`${TEXTS}.title`)}
      component={SheetTextField}
      errorMessage={isInvalid ? t(`${TEXTS}.error`) : undefined}
      inputMode="numeric"
      // No length of its own: it would cut a pasted code before its blanks are out.
      onChangeText={(text) => type(sanitizeCorporateCodeInput(text).slice(0, CORPORATE_CODE_LENGTH))}
      onFocus={onFocus}
      placeholder={t(`${TEXTS}.placeholder`)}
      testID={PreferencesIds.corporateCodeInput}
      uiState={isInvalid ? 'Error' : code ? 'Completed' : 'Default'}
      value={code}
      variant="form"
    />
  );
}
