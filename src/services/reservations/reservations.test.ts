import { answerRequests } from '../../../jest/answerRequests';

import { cancelReservation } from './cancelReservation';
import { confirmReservation } from './confirmReservation';
import { getRetrieveReservationErrorCode, getRetrieveReservations } from './getRetrieveReservations';
import { modifyReservation } from './modifyReservation';
import {
  getCaesarsEnrollmentOutcome,
  getCorviaSubscriptionOutcome,
  isValidZrCorviaMemberNumber,
  resolveCaesarsEnrollmentErrorMessages,
} from './partnerOutcomes';
import { preScreenOffer } from './preScreenOffer';
import type { CancelReservationRequest, PreScreenOfferParams } from './types';

const unconfirmed = 'No confirmation returned. Please verify your details and try again.';
const confirm = () => confirmReservation({});
const modify = () => modifyReservation({ confirmation: 'C1' });
const cancel = () => cancelReservation({} as CancelReservationRequest);
const preScreen = () => preScreenOffer({} as PreScreenOfferParams);

/** A success status alone proves nothing. */
test.each([
  ['confirm', confirm, { roomDetails: [{ confirmation: 'C1' }] }, 'accepted'],
  ['confirm', confirm, { roomDetails: [{ confirmation: 90210 }] }, 'accepted'],
  ['confirm', confirm, { roomDetails: [{ confirmation: ' ' }], errorMessage: 'Sold out' }, 'Sold out'],
  ['confirm', confirm, { roomDetails: [] }, unconfirmed],
  ['confirm', confirm, { roomDetails: [{}, { confirmation: 'C2' }] }, unconfirmed],
  ['confirm', confirm, { roomDetails: [null, { confirmation: 'C2' }] }, unconfirmed],
  ['confirm', confirm, { errorMessage: ' Sold out ' }, 'Sold out'],
  ['confirm', confirm, { errorMessage: ' \u200B' }, unconfirmed],
  ['confirm', confirm, '<html>', unconfirmed],
  ['modify', modify, { modify: { confirmation: 'C1' } }, 'accepted'],
  ['modify', modify, { modify: { confirmation: '' } }, unconfirmed],
  ['modify', modify, { modify: {}, errmsg: ' Too late ' }, 'Too late'],
  ['cancel', cancel, { cancellation: 'X1', status: 'OK' }, 'accepted'],
  ['cancel', cancel, { cancellation: { number: 'X1' }, status: 'OK' }, 'accepted'],
  ['cancel', cancel, { cancellation: '', status: 'OK' }, unconfirmed],
  ['cancel', cancel, { status: 'OK' }, unconfirmed],
  ['cancel', cancel, { cancellation: 'X1', status: 'Error', errorText: 'Too late' }, 'Too late'],
  ['prescreen', preScreen, { data: { offerId: 1, prescreenId: 2, decisionStatus: null } }, 'accepted'],
  ['prescreen', preScreen, { data: { decisionStatus: 'Y' }, errmsg: ' No ' }, 'No'],
  ['prescreen', preScreen, {}, 'Failed to pre-screen credit card offer'],
])('%s answered with %#', async (_, call: () => Promise<unknown>, body, expected) => {
  jest.spyOn(console, 'error').mockImplementation();
  answerRequests(body);
  const outcome = await call().then(
    () => 'accepted',
    (failure: Error) => failure.message,
  );
  expect(outcome).toBe(expected);
});

test.each([
  ['confirm', confirm, { roomDetails: [{ confirmation: 90210 }], booking: { confirmation: 90210 } }],
  ['modify', modify, { modify: { confirmation: 90210 }, roomDetails: [{ confirmation: 90210 }] }],
  ['cancel', cancel, { cancellation: 90210, status: 'OK' }],
])('a number is a text from here on: %s', async (_, call: () => Promise<object>, body) => {
  answerRequests(body);
  expect(await call()).toEqual(JSON.parse(JSON.stringify(body).replaceAll('90210', '"90210"')));
});

test.each([
  [{ confirmation: 90210 }, '90210'],
  [{}, 'C1'],
])('a stay that was looked up (%j) has the number %p', async (retrieve, confirmation) => {
  answerRequests({ retrieve });
  const answer = await getRetrieveReservations({ confirmation: 'C1', firstName: 'Ada', lastName: 'Moss' });
  expect(answer.retrieve).toEqual({ confirmation });
});

test('a refused change names its code', async () => {
  answerRequests({ errorCode: ' 322 ', errmsg: ' ' });
  await expect(modify()).rejects.toMatchObject({
    name: 'ModifyReservationError',
    message: unconfirmed,
    errorCode: '322',
    errmsg: undefined,
  });
});

test('absent fields stay out of the form, empty ones go in', async () => {
  const sent = answerRequests({ roomDetails: [{ confirmation: 'C1' }] });
  await confirmReservation(
    { customerFirstName: 'Ann & Bo', ccToken: undefined, corpCode: '', isTokenBooking: false, noOfRooms: 1 },
    { headers: { 'Content-Type': 'text/plain' } },
  );
  expect(sent[0]?.data).toBe('customerFirstName=Ann+%26+Bo&corpCode=&isTokenBooking=false&noOfRooms=1');
  expect(sent[0]?.headers.get('Content-Type')).toBe('application/x-www-form-urlencoded');
});

test.each([
  ['{"ErrorCode":500}', '0500'],
  [{ errorCode: ' 111 ' }, '111'],
  [{ retrieve: { errorCode: ' 42 ' } }, '42'],
  ['<html>', undefined],
])('the look-up answer %p has the code %p', (body, code) => {
  expect(getRetrieveReservationErrorCode(body)).toBe(code);
});

test.each([
  [{ enrollmentStatus: 'FAILED' }, false, 'not_requested'],
  [null, true, 'not_requested'],
  [{ skipped: true }, true, 'skipped'],
  [{ enrollmentStatus: ' success ' }, true, 'success'],
  [{ enrollmentStatus: 'PENDING', paymentStatus: 'FAILED' }, true, 'failed'],
  [{ enrollmentStatus: 'SUCCESS', statusCode: 502 }, true, 'failed'],
  [{ enrollmentStatus: 'SUCCESS', customErrorCode: 'E1' }, true, 'failed'],
  [{}, true, 'failed'],
])('the casino enrollment %p (asked for: %p) was %s', (result, isRequested, outcome) => {
  expect(getCaesarsEnrollmentOutcome(result, isRequested)).toBe(outcome);
});

test.each([
  [undefined, 'not_requested'],
  [{ paymentStatus: 'SUCCESS', statusCode: 200, customErrorCode: 'E1' }, 'success'],
  [{ paymentStatus: 'SUCCESS', statusCode: 201 }, 'success'],
  [{ paymentStatus: 'SUCCESS', statusCode: 504 }, 'failed'],
  [{ paymentStatus: 'PENDING' }, 'failed'],
])('the subscription payment %p was %s', (result, outcome) => {
  expect(getCorviaSubscriptionOutcome(result)).toBe(outcome);
});

test('the casino partner is quoted before the fallbacks', () => {
  expect(resolveCaesarsEnrollmentErrorMessages({ customErrorCode: ' E1 ' }, 'Later')).toEqual(['E1']);
  expect(resolveCaesarsEnrollmentErrorMessages(null, ' ', 'Later ')).toEqual(['Later']);
  expect(resolveCaesarsEnrollmentErrorMessages(null)).toEqual(['Caesars Rewards enrollment failed']);
});

test.each([
  [' 123456789a ', true],
  ['12345678A', false],
  ['1234567890', false],
  ['123456789AB', false],
])('%p is a member number: %p', (text, expected) => expect(isValidZrCorviaMemberNumber(text)).toBe(expected));
