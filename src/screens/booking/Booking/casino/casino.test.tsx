/*
 * Tests the enrollment from the plain date functions up to the section rendered on the booking
 * screen. The rendered tests choose a hotel in the store through open, act as the guest, and ask
 * the returned ref for the payload. Store and session outlive a single test, so open clears the
 * guest information first and the sign-in test logs out at its end.
 */
import { act, cleanupAsync, fireEventAsync, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { clearSession, logout, persistLoyaltyCredentials } from '@/auth/session/session';
import { makeTokens } from '@/auth/testing/tokens';
import { Screens } from '@/navigation/screens';
import { clearGuestInformation, setSelectedProperty, updateGuestInformation } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { renderScreen } from '../../../../../jest/renderScreen';
import { BookingIds } from '../../shared/BookingIds';
import { CaesarsEnrollment } from './CaesarsEnrollment';
import { formatCaesarsDateOfBirth, validateCaesarsDateOfBirth } from './caesarsEnrollment';
import type { CaesarsRewardsEnrollmentCardHandle } from './useCaesarsEnrollment';

afterEach(cleanupAsync);

/**
 * Months count from 0, so this is noon on March 5, 2026.
 */
const now = new Date(2026, 2, 5, 12);

// The limits lie a day apart: born on 03/05/2005 a guest turns 21 on this very day, born on
// 03/06/2005 they are still 20. Today's midnight is before noon and so a valid birth, tomorrow's
// is not.
test.each([
  ['03/05/2005', null],
  ['03/06/2005', 'underage'],
  ['03/05/2026', 'underage'],
  ['03/06/2026', 'invalidDate'],
  ['02/30/2000', 'invalidDate'],
  ['13/01/2000', 'invalidDate'],
  ['3/5/2000', 'invalidDate'],
  ['', 'invalidDate'],
])('a guest born on "%s": %s', (text, error) => {
  expect(validateCaesarsDateOfBirth(text, now)).toBe(error);
});

test('the date of birth takes its form while it is typed', () => {
  // The slash comes with the digit after it, so "12" stays as it is. The mask stops at the first
  // character that doesn't fit: "1a2" leaves "1".
  expect(['12', '123', '12311990', '12/31/1990', '1a2'].map(formatCaesarsDateOfBirth)).toEqual([
    '12',
    '12/3',
    '12/31/1990',
    '12/31/1990',
    '1',
  ]);
});

async function open(brand: string) {
  store.dispatch(clearGuestInformation());
  store.dispatch(setSelectedProperty({ hotelCode: '1', brand }));
  const card = createRef<CaesarsRewardsEnrollmentCardHandle>();
  const Section = () => <CaesarsEnrollment ref={card} />;
  await renderScreen(Section, Screens.Booking, undefined);
  return card;
}

const getDate = () => screen.getByLabelText(/^Date of Birth/);
const pressConsent = () => fireEventAsync.press(screen.getByTestId(BookingIds.caesarsEnrollmentCheckbox));

test('a guest of the partner joins with consent and a date of birth, but not from Missouri', async () => {
  const card = await open('CE');
  // Asking for the payload also validates and sets the error, hence act. The handle is replaced
  // with each render, so card.current is read anew in each call.
  const submit = () => act(async () => card.current?.getSubmissionPayload());
  expect(await submit()).toBeNull();
  await pressConsent();
  expect(await submit()).toBeNull();
  expect(screen.getByText('Please enter a valid date of birth.')).toBeOnTheScreen();
  await fireEventAsync.changeText(getDate(), '07041980');
  expect(await submit()).toEqual({ caesarsEnrollFlag: true, dateOfBirth: '07/04/1980' });

  await act(async () => store.dispatch(updateGuestInformation({ stateProvince: 'MO' })));
  expect(screen.getByText(/Missouri residents/)).toBeOnTheScreen();
  expect(screen.queryByTestId(BookingIds.caesarsEnrollmentCheckbox)).toBeNull();
  expect(await submit()).toBeNull();

  // The consent outlasted the block, so the first press withdraws it and clears the date, and the
  // second gives it again with an empty field.
  await act(async () => store.dispatch(updateGuestInformation({ stateProvince: 'NV' })));
  await pressConsent();
  await pressConsent();
  expect(getDate().props.value).toBe('');
});

const signIn = (number: string) => act(async () => persistLoyaltyCredentials(makeTokens(number)));

test('who signs in on the way keeps the date of birth, and the next member doesn’t join with it', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // nobody tells of a member
  const card = await open('CE');
  await pressConsent();
  await fireEventAsync.changeText(getDate(), '07041980');
  const submit = () => act(async () => card.current?.getSubmissionPayload());
  // The first sign-in finds no earlier member and just notes "A". Signing out leaves that note, so
  // "A" coming back changes nothing.
  for (const signInAgain of [() => signIn('A'), clearSession, () => signIn('A')]) {
    // oxlint-disable-next-line no-await-in-loop -- one after the other
    await act(signInAgain);
    // oxlint-disable-next-line no-await-in-loop
    expect(await submit()).toMatchObject({ dateOfBirth: '07/04/1980' });
  }
  // "B" differs from the noted "A", which drops consent and date.
  await act(() => clearSession());
  await signIn('B');
  expect(await submit()).toBeNull();
  await act(() => logout());
});

test('other hotels offer nothing', async () => {
  expect((await open('BU')).current).toBeNull();
  expect(screen.queryByTestId(BookingIds.caesarsEnrollmentCard)).toBeNull();
});
