import { useState, type Ref } from 'react';
import type { TextInput } from 'react-native';

import { CORPORATE_CODE_LENGTH, isValidCorporateCode, sanitizeCorporateCodeInput } from '@/booking/rates/specialRates';
import { ZANDTextInput, type ZANDTextInputProps } from '@/components/forms/textInput/ZANDTextInput';
import { useSheetText } from '@/components/ZANDBottomSheet/useSheetText';
import { SpecialRateType } from '@/content/constants';
import { useLocale } from '@/content/useLocale';

import { SpecialRatesIds } from './SpecialRatesIds';

interface CodeFieldProps extends Pick<ZANDTextInputProps, 'component'> {
  ref?: Ref<TextInput>;
  rateType: string;
  code: string;
  onChange: (code: string) => void;
  onFocus?: () => void;
  /** Only for corporate codes: what is wrong with this one. */
  errorMessage?: string;
}

/** Takes the code of a corporate or a group rate. */
export function CodeField({ rateType, code: kept, onChange, onFocus, errorMessage, ...props }: CodeFieldProps) {
  const { t } = useLocale();
  const [code, type] = useSheetText(kept, onChange);
  const [isFocused, setIsFocused] = useState(false);
  const isCorporate = rateType === SpecialRateType.CORPORATE_CODE;
  const isComplete = isCorporate ? isValidCorporateCode(code) : code !== '';
  const kind: Partial<ZANDTextInputProps> = isCorporate
    ? {
        inputMode: 'numeric',
        maxLength: CORPORATE_CODE_LENGTH,
        onChangeText: (text) => type(sanitizeCorporateCodeInput(text)),
        placeholder: t('book.specialRates.corporateCodePlaceholder'),
        testID: SpecialRatesIds.corporateCodeTextField,
      }
    : {
        autoCapitalize: 'none',
        autoCorrect: false,
        onChangeText: type,
        placeholder: t('book.specialRates.groupCodePlaceholder'),
        testID: SpecialRatesIds.groupCodeTextField,
      };

  return (
    <ZANDTextInput
      accessibilityLabel={kind.placeholder}
      errorMessage={errorMessage}
      onBlur={() => setIsFocused(false)}
      onFocus={() => {
        setIsFocused(true);
        onFocus?.();
      }}
      returnKeyType="done"
      uiState={errorMessage ? 'Error' : isComplete ? 'Completed' : isFocused ? 'Active' : 'Default'}
      value={code}
      variant="form"
      {...kind}
      {...props}
    />
  );
}
