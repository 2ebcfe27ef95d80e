import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { FormProvider, type UseFormReturn } from 'react-hook-form';

import { describeGuest } from '@/booking/confirming/describeGuest';
import { GuestInformationForm } from '@/screens/booking/Booking/guest/GuestInformationForm';
import { GuestInformationFormHold } from '@/screens/booking/Booking/guest/GuestInformationFormHold';
import type { EnrollmentFormValues } from '@/screens/member/Enrollment/form/enrollmentForm';
import { useEnrollmentForm } from '@/screens/member/Enrollment/form/useEnrollmentForm';
import * as locales from '@/platform/locales/locales';
import { mapEnrollmentFormToRequest } from '@/screens/member/Enrollment/joining/enrollmentRequest';
import { extractOptInType } from '@/screens/member/Enrollment/consents/optIns';
import { UserForm } from '@/screens/member/Enrollment/userForm/UserForm';
import { clearGuestInformation } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { renderComponent } from '../../jest/renderComponent';

/** Where people live, their number as their own contacts hold it or as they say it, and what the hotel and the company get. */
const people: [
  where: string,
  [country: string, state?: string, zip?: string],
  number: string,
  sent: [string, string],
][] = [
  ['Germany', ['DE'], '+49 171 2345678', ['0171 2345678', '+491712345678']],
  ['Germany', ['DE'], '0171 2345678', ['0171 2345678', '+491712345678']],
  ['Indonesia', ['ID'], '0062 812-3456-7890', ['0812-3456-7890', '+6281234567890']],
  ['Italy', ['IT'], '+39 347 123 4567', ['347 123 4567', '+393471234567']],
  ['Sweden', ['SE'], '+46 (0)70-123 45 67', ['070-123 45 67', '+46701234567']],
  ['Orlando', ['US', 'FL', '32801'], '4075550123', ['(407) 555-0123', '+14075550123']],
  ['Orlando, with a British number', ['US', 'FL', '32801'], '+44 20 7946 0958', ['+442079460958', '+442079460958']],
  ['Puerto Rico', ['US', 'PR', '00901'], '(787) 555-0123', ['(787) 555-0123', '+17875550123']],
  ['Guam', ['US', 'GU', '96910'], '+1 671-555-0123', ['+16715550123', '+16715550123']],
  ['Orlando, in Persian', ['US', 'FL', '۳۲۸۰۱'], '۴۰۷۵۵۵۰۱۲۳', ['(407) 555-0123', '+14075550123']],
  ['Cairo', ['EG'], '٠١٠٠١٢٣٤٥٦٧', ['010 01234567', '+201001234567']],
  ['Ottawa', ['CA', 'ON', 'k1a0b1'], '613 555 0123', ['(613) 555-0123', '+16135550123']],
  ['Jersey', ['GB', '', 'JE2 3AB'], '01534 712345', ['01534 712345', '+441534712345']],
  ['Shanghai', ['CN', 'NA'], '138 1234 5678', ['138 1234 5678', '+8613812345678']],
  ['Hong Kong', ['CN', 'HK'], '+852 5123 4567', ['+85251234567', '+85251234567']],
  ['Macau', ['CN', 'MO'], '+853 6612 3456', ['+85366123456', '+85366123456']],
  ['Taiwan', ['CN', 'TW'], '+886 912 345 678', ['+886912345678', '+886912345678']],
  ['Rosario', ['AR', '', '2000'], '+54 9 341 234-5678', ['0341 15-234-5678', '+5493412345678']],
  ['Buenos Aires', ['AR', '', 'c1425dkf'], '011 2345-6789', ['011 2345-6789', '+541123456789']],
];

const getField = (label: string) => screen.getByLabelText(new RegExp(`^${label}(, Required)? Input$`));
/** As contacts and password managers do it. */
const paste = (label: string, text: string) => fireEventAsync.changeText(getField(label), text);
const type = async (label: string, text: string) => {
  for (const character of text) {
    const typed = `${getField(label).props.value}${character}`;
    // oxlint-disable-next-line no-await-in-loop
    await paste(label, typed);
  }
};
const choose = async (list: string, value: string) => {
  await fireEventAsync.press(screen.getByRole('combobox', { name: `${list}, Required` }));
  await fireEventAsync(screen.getByTestId('picker-wheel'), 'valueChange', value);
  await fireEventAsync.press(screen.getByRole('button', { name: 'Done' }));
};

test.each(people)('a guest from %s books', async (_where, [country, state, zip], number, [ordered]) => {
  store.dispatch(clearGuestInformation());
  const onValidityChange = jest.fn();
  await renderComponent(<GuestInformationForm onValidityChange={onValidityChange} />);
  await paste('First Name', 'Ida');
  await paste('Last Name', 'Moss');
  await paste('Address', '5 Mill Lane');
  await paste('City', 'Home');
  await choose('Country', country);
  if (state) await choose('State/Province', state);
  if (zip && country !== 'GB') await type('Zip/Postal Code', zip);
  await paste('Email Address', 'ida@guests.example');
  await type('Mobile Phone Number', number);
  await waitFor(() => expect(onValidityChange).toHaveBeenLastCalledWith(true));
  expect(await readOrderedPhone()).toBe(ordered);
});

const readOrderedPhone = async () => {
  await screen.unmountAsync();
  return describeGuest(store.getState().booking.guestInformation).customerPhone;
};

test('a number that was there before the country keeps its own', async () => {
  store.dispatch(clearGuestInformation());
  await renderComponent(<GuestInformationForm />);
  await paste('Mobile Phone Number', '4075550123');
  await choose('Country', 'DE');
  expect(await readOrderedPhone()).toBe('+14075550123');
});

test('a hold, which asks for no country, takes numbers of the one to which the phone is set', async () => {
  store.dispatch(clearGuestInformation());
  const german = { languageTag: 'de-DE', languageCode: 'de', regionCode: 'DE', usesMetric: true };
  jest.spyOn(locales, 'getDeviceLocales').mockReturnValue([german]);
  await renderComponent(<GuestInformationFormHold />);
  await type('Mobile Phone Number', '01712345678');
  expect(await readOrderedPhone()).toBe('+491712345678');
});

let form: UseFormReturn<EnrollmentFormValues>;
function JoiningForm() {
  const { enrollmentForm } = useEnrollmentForm();
  useEffect(() => {
    form = enrollmentForm;
  });
  return (
    <FormProvider {...enrollmentForm}>
      <UserForm
        handlePasswordFieldsBlur={jest.fn()}
        registerScrollOnKeyboardShow={jest.fn()}
        scrollContentRef={{ current: null }}
        scrollToInput={jest.fn()}
      />
    </FormProvider>
  );
}

test.each(people)('a guest from %s joins', async (_where, [country, _state, zip], number, [, stored]) => {
  await renderComponent(<JoiningForm />);
  await paste('First Name', 'Ida');
  await paste('Last Name', 'Moss');
  await act(async () => form.setValue('country', country));
  if (screen.queryByLabelText(/^City/)) await paste('City', 'Home');
  else await paste('Zip/Postal Code', zip ?? '');
  await paste('Phone Number', number);
  await paste('Email', 'ida@guests.example');
  await paste('Password', 'Orchard7');
  await paste('Confirm Password', 'Orchard7');
  const send = jest.fn();
  await act(() => form.handleSubmit(send, (errors) => expect(errors).toEqual({}))());
  const request = mapEnrollmentFormToRequest(send.mock.calls[0][0], extractOptInType([]), 'en-US');
  expect(request.phones[0]?.phoneNumber).toBe(stored);
});
