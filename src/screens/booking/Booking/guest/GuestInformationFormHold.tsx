import { FormProvider } from 'react-hook-form';

import { getPhoneRegion } from '@/content/phoneNumbers/getPhoneRegion';
import { useLocale } from '@/content/useLocale';
import { getDeviceLocales } from '@/platform/locales/locales';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { NameFields, PhoneField } from './ContactFields';
import { FieldBlock } from '@/components/forms/FieldBlock';
import { createHoldSchema } from './guestInformationSchema';
import { type GuestFormProps, useGuestForm } from './useGuestForm';

/** No address tells where the guest lives, but the phone's settings do. */
const findHomeRegion = () => getPhoneRegion(getDeviceLocales()[0]?.regionCode);

/** For whom a room is held. */
export function GuestInformationFormHold(props: Omit<GuestFormProps, 'validateRequiredFieldsOnMount'>) {
  const { t } = useLocale();
  const { form, phoneCountryCode, changePhoneCountry, leaveField } = useGuestForm(createHoldSchema(t), {
    ...props,
    defaultValues: { phoneCountryCode: findHomeRegion(), ...props.defaultValues },
  });
  return (
    <FormProvider {...form}>
      <FieldBlock testID={BookingIds.guestInfoHoldForm}>
        <NameFields focusOnMount={props.focusOnMount} leaveField={leaveField} />
        <PhoneField leaveField={leaveField} onCountryChange={changePhoneCountry} phoneCountryCode={phoneCountryCode} />
      </FieldBlock>
    </FormProvider>
  );
}
