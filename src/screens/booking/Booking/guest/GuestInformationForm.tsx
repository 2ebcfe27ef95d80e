import { FormProvider, useWatch } from 'react-hook-form';

import { getZipMask } from '@/components/forms/masks/getZipMask';
import { useLocalizedCountries } from '@/components/forms/phone/useLocalizedCountries';
import { getStatesByCountry } from '@/components/forms/states';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import { getStateOptions } from '@/screens/member/shared/getStateOptions';
import type { GuestForm } from '@/store/types/guest';

import { NameFields, PhoneField, useFieldProps } from './ContactFields';
import { FieldBlock } from '@/components/forms/FieldBlock';
import { createGuestInformationSchema } from './guestInformationSchema';
import { useAskCardPartner } from './useAskCardPartner';
import { type GuestFormProps, useGuestForm } from './useGuestForm';

const text = { autoCorrect: false, variant: 'form' } as const;

/** Who books, and where they live. */
export function GuestInformationForm(props: GuestFormProps) {
  const { t } = useLocale();
  const { form, phoneCountryCode, changePhoneCountry, ...guestForm } = useGuestForm(
    createGuestInformationSchema(t),
    props,
  );
  const askCardPartner = useAskCardPartner(form);
  const leaveField = (field: keyof GuestForm) => {
    guestForm.leaveField(field);
    void askCardPartner(field);
  };
  const getProps = useFieldProps(leaveField);
  const countries = useLocalizedCountries();
  const country = useWatch({ control: form.control, name: 'country' });
  const hasStates = getStatesByCountry(country).length > 0;
  const zipMask = getZipMask(country || phoneCountryCode);
  return (
    <FormProvider {...form}>
      <FieldBlock testID={BookingIds.guestInfoForm}>
        <NameFields focusOnMount={props.focusOnMount} leaveField={leaveField} />
        <ZANDForm.Input {...getProps('address')} {...text} testID={BookingIds.addressTextField} />
        <ZANDForm.Input {...getProps('city')} {...text} testID={BookingIds.cityTextField} />
        <ZANDForm.Dropdown
          {...getProps('country')}
          floatingLabel
          options={countries.map(({ abbrev, localizedName }) => ({ label: localizedName, value: abbrev }))}
          selectedValueTestID={BookingIds.countrySelectedValue}
          testID={BookingIds.countryTextField}
        />
        <ZANDForm.Dropdown
          {...getProps('stateProvince')}
          accessibilityRequired={hasStates}
          floatingLabel
          options={getStateOptions(country, t)}
          readOnly={!hasStates}
          selectedValueTestID={BookingIds.stateSelectedValue}
          testID={BookingIds.stateTextField}
        />
        {zipMask !== '' && (
          <ZANDForm.MaskedInput
            {...getProps('zipCode')}
            {...text}
            keyboardType={String(zipMask).includes('A') ? 'default' : 'number-pad'}
            mask={zipMask}
            testID={BookingIds.zipCodeTextField}
          />
        )}
        <ZANDForm.Input
          {...getProps('email')}
          {...text}
          autoCapitalize="none"
          keyboardType="email-address"
          testID={BookingIds.emailTextField}
        />
        <PhoneField leaveField={leaveField} onCountryChange={changePhoneCountry} phoneCountryCode={phoneCountryCode} />
      </FieldBlock>
    </FormProvider>
  );
}
