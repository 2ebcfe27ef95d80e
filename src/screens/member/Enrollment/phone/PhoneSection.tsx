import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { formatNumber } from '@/components/forms/phone/formatTyped';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { theme } from '@/components/theme/theme';
import { PhoneUtils } from '@/content/phoneNumbers/PhoneUtils';
import { useLocale } from '@/content/useLocale';
import { autoFill } from '@/platform/autoFill/autoFill';

import { getFieldProps } from '../../shared/getFieldProps';
import { EnrollmentIds } from '../EnrollmentIds';
import type { EnrollmentFormValues } from '../form/enrollmentForm';

const PHONE_TYPES = [
  { value: 'Mobile', labelKey: 'enrollment.phoneType.mobile' },
  { value: 'Home', labelKey: 'enrollment.phoneType.home' },
  { value: 'Work', labelKey: 'enrollment.phoneType.work' },
] as const;

/** No country's numbers are longer, so the guest hears of the slip before leaving the field. */
const MAX_DIGITS = 18;

/** The number under the flag of its own country: a guest may live elsewhere. */
export function PhoneSection({ editable = true }: { editable?: boolean }) {
  const { t } = useLocale();
  const { control, clearErrors, getFieldState, getValues, setValue, trigger } = useFormContext<EnrollmentFormValues>();
  const region = useWatch({ control, name: 'phoneCountryCode' }) || 'US';

  const checkTyped = (number: string) => {
    if (PhoneUtils.getDigitCount(number) > MAX_DIGITS || getFieldState('phoneNumber').error)
      void trigger('phoneNumber');
  };
  const changeRegion = (code: string) => {
    const number = getValues('phoneNumber');
    setValue('phoneCountryCode', code, { shouldTouch: number === '' });
    setValue('phoneNumber', formatNumber(number, code));
    clearErrors('phoneNumber');
  };
  return (
    <View>
      <ZANDForm.PhoneNumberInput
        {...getFieldProps('phoneNumber', t('enrollment.form.phoneNumberPlaceholder'))}
        {...autoFill.phone}
        accessibilityRequired
        autoCorrect={false}
        clearValueOnCountryChange // written anew above, without a check
        editable={editable}
        onBlur={() => void trigger('phoneNumber')}
        onChangeText={checkTyped}
        onCountryCodeChange={changeRegion}
        returnKeyType="done"
        selectedCountryCode={region}
        spellCheck={false}
        testID={EnrollmentIds.phoneNumberInput}
        variant="form"
      />
      <View style={styles.type}>
        <ZANDForm.Dropdown
          accessibilityLabel={t('enrollment.form.phoneTypePlaceholder')}
          accessibilityRequired
          allowEmptySelection={false}
          chevronColor={theme.color.foreground.brand.primary}
          hasOutline={false}
          hideNativePickerDisplay
          name="phoneType"
          options={PHONE_TYPES.map(({ value, labelKey }) => ({ label: t(labelKey), value }))}
          placeholder={t('enrollment.form.phoneTypePlaceholder')}
          readOnly={!editable}
          selectedValueTestID={EnrollmentIds.phoneTypeSelectedValue}
          testID={EnrollmentIds.phoneTypeDropdown}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  type: { borderColor: theme.color.border.default.subtle, borderTopWidth: StyleSheet.hairlineWidth },
});
