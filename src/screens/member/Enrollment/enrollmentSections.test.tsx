/*
 * Tests the sections of the enrollment form against the real schema, without the screen around
 * them. Each test passes renderForm the values that differ from ida and the sections it needs,
 * acts through labels and roles, and checks what is shown or what the form holds. A line of text
 * inside the form tells whether it is valid. The variable form exposes the form's methods, and is
 * set by an effect, so renderForm has to be awaited before it is read.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { createRef, type ReactNode, useEffect } from 'react';
import { FormProvider, useForm, type UseFormReturn } from 'react-hook-form';
import { Text, View } from 'react-native';

import { bundledTranslations } from '@/content/strings/bundledTranslations';
import { createTranslate } from '@/content/useLocale';

import { renderComponent } from '../../../../jest/renderComponent';
import { BusinessVerify } from './business/BusinessVerify';
import { EnrollmentIds } from './EnrollmentIds';
import { enrollmentFormDefaultValues, type EnrollmentFormValues } from './form/enrollmentForm';
import { createEnrollmentSchema } from './form/enrollmentSchema';
import { AddStreet } from './street/AddStreet';
import { UserForm } from './userForm/UserForm';
import { AccountVerify } from './verification/AccountVerify';

/**
 * The messages come from the bundled translations, so the tests can look for the exact English
 * wording.
 */
const schema = createEnrollmentSchema(createTranslate(bundledTranslations));
/**
 * These values pass the schema as they stand, so a form that isn't ready owes it to what a test
 * has changed.
 */
const ida: EnrollmentFormValues = {
  ...enrollmentFormDefaultValues,
  firstName: 'Ida',
  lastName: 'Moss',
  country: 'DE',
  city: 'Köln',
  email: 'ida@guests.example',
  phoneNumber: '(407) 555-0142',
  password: 'Orchard7',
  confirmPassword: 'Orchard7',
};

let form: UseFormReturn<EnrollmentFormValues>;
const onPasswordsBlur = jest.fn();
const scrollToInput = jest.fn();
let onKeyboardShow = () => {};

/** The sections in a form that checks what a guest leaves, and says whether it could be sent. */
async function renderForm(filled: Partial<EnrollmentFormValues>, children: ReactNode) {
  function Form() {
    const methods = useForm<EnrollmentFormValues>({
      defaultValues: { ...ida, ...filled },
      mode: 'onBlur',
      resolver: zodResolver(schema),
    });
    // react-hook-form tracks only those parts of formState that are read during render, so this
    // read is what keeps the line below up to date.
    const { isValid } = methods.formState;
    // Without a dependency list the effect runs after each render of Form, so tests reach the
    // current methods.
    useEffect(() => {
      form = methods;
    });
    return (
      <FormProvider {...methods}>
        {children}
        <Text>{isValid ? 'Ready to join' : 'Not ready'}</Text>
      </FormProvider>
    );
  }
  await renderComponent(<Form />);
}

const scrollContentRef = createRef<View>();
const userForm = (editable?: boolean) => (
  <UserForm
    editable={editable}
    handlePasswordFieldsBlur={onPasswordsBlur}
    registerScrollOnKeyboardShow={(scroll) => {
      // Keeps the function that UserForm registers, so that a test can play the keyboard's
      // appearance by calling it.
      onKeyboardShow = scroll;
    }}
    scrollContentRef={scrollContentRef}
    scrollToInput={scrollToInput}
  />
);

/**
 * Matches with or without ", Required", since that part depends on the field and the country. The
 * anchors keep "Password" from also finding "Confirm Password Input".
 */
const getField = (label: string) => screen.getByLabelText(new RegExp(`^${label}(, Required)? Input$`));
/**
 * Replaces the whole text and doesn't leave the field. A check that waits for the blur needs
 * leave() as well.
 */
const type = (label: string, text: string) => fireEventAsync.changeText(getField(label), text);
const leave = (label: string) => fireEventAsync(getField(label), 'blur');
const tick = (name: string) => fireEventAsync.press(screen.getByRole('checkbox', { name }));
/** Turns the wheel of a list to a value. */
const choose = async (list: string, value: string) => {
  await fireEventAsync.press(screen.getByRole('combobox', { name: list }));
  await fireEventAsync(screen.getByTestId('picker-wheel'), 'valueChange', value);
  await fireEventAsync.press(screen.getByRole('button', { name: 'Done' }));
};
/**
 * This list is searched by name and has no wheel to turn, so choose doesn't fit it.
 */
const chooseCountry = async (name: string) => {
  await fireEventAsync.press(screen.getByTestId(EnrollmentIds.countryDropdown));
  await fireEventAsync.changeText(screen.getByPlaceholderText('Search'), name);
  await fireEventAsync.press(screen.getByRole('button', { name }));
};

test('the country decides whether its postal code or the city is asked, and how the code is written', async () => {
  await renderForm({ country: '', city: '' }, userForm());
  expect(getField('City')).toBeOnTheScreen();
  // The countries take turns in one form, so each has to replace the format of the one before.
  // "328011" gains its hyphen after five digits, "m5v2t6" gains capitals and a space, and the
  // British code stays as typed.
  for (const [country, typed, shown] of [
    ['United States', '328011', '32801-1'],
    ['Canada', 'm5v2t6', 'M5V 2T6'],
    ['United Kingdom', 'EC1A 1BB', 'EC1A 1BB'],
  ] as const) {
    // oxlint-disable-next-line no-await-in-loop
    await chooseCountry(country);
    // oxlint-disable-next-line no-await-in-loop
    await type('Zip/Postal Code', typed);
    expect(getField('Zip/Postal Code')).toHaveDisplayValue(shown);
  }
  // Goes from a country with a postal code back to one with a city, and the form holds the code
  // FR, not the name.
  await chooseCountry('France');
  expect(getField('City')).toBeOnTheScreen();
  expect(form.getValues('country')).toBe('FR');
});

test('a street address that is taken back leaves nothing behind, and no longer keeps a guest from joining', async () => {
  // With a postal code given, an empty city doesn't keep the guest from joining until a street
  // address is wanted.
  await renderForm({ country: 'US', zipCode: '32801', city: '' }, <AddStreet />);
  await screen.findByText('Ready to join');
  await tick('Add Street Address?');
  await type('Street Address Line 1', '3 Orchard Road');
  await leave('City');
  await choose('State/Province, Required', 'FL');
  await screen.findByText('City is required.');
  await screen.findByText('Not ready');
  expect(form.getValues()).toMatchObject({ stateProvince: 'FL', streetAddressLine1: '3 Orchard Road' });

  // This press unticks the box. The city is empty again, as it was at the start, and no longer
  // stands in the way.
  await tick('Add Street Address?');
  await screen.findByText('Ready to join');
  expect(form.getValues()).toMatchObject({ city: '', stateProvince: '', streetAddressLine1: '' });
  await tick('Add Street Address?');
  // Ticked for the third time, the city starts without the error that it showed before.
  expect(screen.queryByText('City is required.')).not.toBeOnTheScreen();
});

test('where the city belongs to the guest’s details, it is asked again after the street has gone', async () => {
  await renderForm(
    { addStreetAddress: true },
    <>
      {userForm()}
      <AddStreet />
    </>,
  );
  // The street starts ticked here, so this press takes it back. The city goes with it, yet Germany
  // asks for one among the guest's details, so "Köln" has to be replaced by a newly typed city.
  await tick('Add Street Address?');
  await screen.findByText('City is required.');
  await type('City', 'Bonn');
  await leave('City');
  expect(await screen.findByText('Ready to join')).toBeOnTheScreen();
});

// Where there is no state to choose, the list still offers an entry: an empty value before a
// country is chosen, and NA for France. Confirming it must leave that value in the form.
test.each([
  ['', 'Select a country first', ''],
  ['FR', 'Not Applicable', 'NA'],
])('in the country "%s" the list of states offers "%s"', async (country, label, value) => {
  await renderForm({ country, addStreetAddress: true, stateProvince: value }, <AddStreet />);
  expect(screen.getByText(label)).toBeOnTheScreen();
  await choose('State/Province, Required', value);
  expect(form.getValues('stateProvince')).toBe(value);
});

test('a customer type is wanted only of who travels on business, and chosen anew each time', async () => {
  await renderForm({}, <BusinessVerify />);
  await screen.findByText('Ready to join');
  await tick('Do You Travel for Business?');
  await screen.findByText('Not ready');
  await choose('Customer Type', 'TA');
  await screen.findByText('Ready to join');
  // As another country does: what was typed so far becomes what the form starts with.
  await act(async () => form.reset(form.getValues()));

  await tick('Do You Travel for Business?');
  await waitFor(() => expect(screen.queryByRole('combobox')).not.toBeOnTheScreen());
  await screen.findByText('Ready to join');
  // The reset above has made "TA" a starting value, so this holds only if unticking clears that as
  // well as the current value. Otherwise the old choice would return with the next tick.
  expect(form.getValues('businessVerifyType')).toBeUndefined();
  await tick('Do You Travel for Business?');
  await screen.findByText('Not ready');
  expect(screen.queryByText('I am a travel agent')).not.toBeOnTheScreen();
});

test('the account is verified by text message, or by a call if the guest wants one', async () => {
  await renderForm({}, <AccountVerify />);
  // ida sets no method, so the selection comes from enrollmentFormDefaultValues.
  expect(screen.getByRole('radio', { name: /Text Message/ })).toBeSelected();
  await fireEventAsync.press(screen.getByRole('radio', { name: /Phone Call/ }));
  expect(form.getValues('mfaMethod')).toBe('phoneCall');
});

test('a number is written as its country does, and its error goes as soon as it is right', async () => {
  await renderForm({ phoneNumber: '' }, userForm());
  // Eight digits are too few, but they are grouped while being typed, and the error waits until
  // the field is left.
  await type('Phone Number', '40755501');
  expect(getField('Phone Number')).toHaveDisplayValue('(407) 555-01');
  expect(screen.queryByText('Invalid phone number.')).not.toBeOnTheScreen();
  await leave('Phone Number');
  await screen.findByText('Invalid phone number.');
  await type('Phone Number', '(407) 555-0142');
  await waitFor(() => expect(screen.queryByText('Invalid phone number.')).not.toBeOnTheScreen());
  // Nineteen digits are too many, and this time the error comes without another blur.
  await type('Phone Number', '4075550142407555014');
  await screen.findByText('Invalid phone number.');

  // The digits are typed while numbers are still written the American way. Choosing DE regroups
  // what is already there, from "03023125042" to "030 23125042", with no need to type it again.
  await type('Phone Number', '03023125042');
  await choose('Country', 'DE');
  expect(getField('Phone Number')).toHaveDisplayValue('030 23125042');
  expect(screen.queryByText('Invalid phone number.')).not.toBeOnTheScreen();
  expect(form.getValues('country')).toBe('DE');
  await leave('Phone Number');
  await screen.findByText('Ready to join');
});

// The second pair differs only in the case of its first letter, so the comparison minds case. Two
// empty passwords do match, yet the missing password is what gets reported.
test.each([
  ['Orchard7', '', 'Please confirm your password'],
  ['Orchard7', 'orchard7', 'Passwords Do Not Match. Please Try Again.'],
  ['', '', 'Password is required'],
])('the passwords "%s" and "%s" get one message: %s', async (password, confirmPassword, message) => {
  await renderForm({ password: '', confirmPassword: '' }, userForm());
  expect(screen.queryByText('Password must include:')).not.toBeOnTheScreen();
  // The confirmation goes in first, so both values are in place when the password field is left.
  await type('Confirm Password', confirmPassword);
  await type('Password', password);
  await leave('Password');
  await screen.findByText(message);
  expect(screen.queryByText('Please meet all password requirements')).not.toBeOnTheScreen();
  await waitFor(() => expect(onPasswordsBlur).toHaveBeenLastCalledWith(password, confirmPassword));
  // The list of rules appears once for "Orchard7" and not at all for an empty password.
  expect(screen.queryAllByText('Password must include:')).toHaveLength(password ? 1 : 0);
});

test('nothing changes while the request runs', async () => {
  // Both optional parts start ticked, so that their fields are on the screen and can be checked
  // too.
  await renderForm(
    { addStreetAddress: true, businessVerify: true },
    <>
      {userForm(false)}
      <AddStreet editable={false} />
      <AccountVerify disabled />
      <BusinessVerify disabled />
    </>,
  );
  const fields = screen.getAllByLabelText(/ Input$/);
  // Comparing with an equally long list of false shows in a failure which field stayed editable.
  // An empty list can't pass, since getAllByLabelText throws when it finds nothing.
  expect(fields.map(({ props }) => (props as { editable?: boolean }).editable)).toEqual(fields.map(() => false));
  const controls = ['checkbox', 'radio'].flatMap((role) => screen.getAllByRole(role as 'radio'));
  // Elements that share these roles but carry no selected state are passed over.
  for (const control of controls.filter(({ props }) => props.accessibilityState?.selected !== undefined)) {
    expect(control).toBeDisabled();
  }
  // All lists but the one behind the flag.
  const lists = screen.getAllByRole('combobox').filter((list) => list.props.accessibilityState?.disabled !== true);
  expect(lists).toHaveLength(1);
});

test('the keyboard brings the names into view, unless the guest has left them by then', async () => {
  // The screen normally puts this ref on its content, so the test has to supply a view for it.
  await renderForm({}, <View ref={scrollContentRef}>{userForm()}</View>);
  // oxlint-disable-next-line typescript/unbound-method -- one stand-in for all views
  const measureLayout = jest.mocked(scrollContentRef.current!.measureLayout);
  // Reports each measured field at left 0 and top 420, 358 wide and 48 high, as no real layout
  // takes place under Jest.
  measureLayout.mockImplementation((_content, onDone) => onDone(0, 420, 358, 48));
  await fireEventAsync(getField('First Name'), 'focus');
  onKeyboardShow();
  // A field whose top is at 420 asks for a scroll to 320, which keeps 100 free above it.
  expect(scrollToInput.mock.calls).toEqual([[320]]);
  await fireEventAsync(getField('Last Name'), 'focus');
  // Leaves the field before the keyboard shows, so the second call must not scroll and the count
  // stays at one.
  await leave('Last Name');
  onKeyboardShow();
  expect(scrollToInput).toHaveBeenCalledTimes(1);
});
