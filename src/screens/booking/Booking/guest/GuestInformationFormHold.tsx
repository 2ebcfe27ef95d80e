import { FormProvider } from 'react-hook-form';

import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';

import { NameFields, PhoneField } from './ContactFields';
import { FieldBlock } from '@/components/forms/FieldBlock';
import { createHoldSchema } from './guestInformationSchema';
import { type GuestFormProps, useGuestForm } from './useGuestForm';

/** For whom a room is held. */
export function GuestInformationFormHold(props: Omit<GuestFormProps, 'validateRequiredFieldsOnMount'>) {
  const { t } = useLocale();
  const { form, phoneCountryCode, changePhoneCountry, leaveField } = useGuestForm(createHoldSchema(t), props);
  return (
    <FormProvider {...form}>
      <FieldBlock testID={BookingIds.guestInfoHoldForm}>
        <NameFields focusOnMount={props.focusOnMount} leaveField={leaveField} />
        <PhoneField leaveField={leaveField} onCountryChange={changePhoneCountry} phoneCountryCode={phoneCountryCode} />
      </FieldBlock>
    </FormProvider>
  );
}
