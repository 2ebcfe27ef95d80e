/*
 * Runs the reservation services against the sample documents and checks what they make of them. A
 * table covers one answer for each service, and further tests cover the order of stays and the
 * answers for nothing found.
 */
import { answerFromDocuments } from '../../../../jest/answerFromDocuments';
import { answerRequests } from '../../../../jest/answerRequests';

import { getMemberReservations } from '../../member/getMemberReservations';
import { confirmReservation } from '../../reservations/confirmReservation';
import { getRetrieveReservations } from '../../reservations/getRetrieveReservations';
import { mockEmptySuccessResponse } from './memberReservations';
import { mockParams, mockReservationNotFoundResponse } from './retrieveReservation';

beforeEach(() => {
  answerFromDocuments();
  // Keeps expected error logs out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
});

// The calls are wrapped in functions because the table is built before `beforeEach` has set up the
// answers.
test.each<[service: string, call: () => Promise<unknown>, answer: object]>([
  [
    'confirmReservation',
    () => confirmReservation({}),
    { status: 'success', roomDetails: [{ confirmation: 'CONF123' }] },
  ],
  [
    'getRetrieveReservations',
    () => getRetrieveReservations(mockParams),
    { retrieve: { confirmation: 'ABC123', customer: { customerZRN: 'ZRN123' }, property: { hotelId: '53041' } } },
  ],
  [
    'getMemberReservations',
    () => getMemberReservations(),
    { hasReservations: true, zonRewardsNumber: '500063675G', property: { RS09745: { checkInTime: '15:30:00' } } },
  ],
])('%s reads its sample document', async (_, call, answer) => {
  // Compares only the fields named in the row, but a list such as `roomDetails` must also have the
  // same length.
  await expect(call()).resolves.toMatchObject(answer);
});

/**
 * The last four characters are enough to tell the stays apart. A missing list reads as an empty
 * string.
 */
const nameStays = (stays: { confirmationNumber: string }[] = []) =>
  stays.map(({ confirmationNumber }) => confirmationNumber.slice(-4)).join(' ');

test('a member’s sample stays are sorted by arrival', async () => {
  const { reservations } = await getMemberReservations();
  // The fourteen stays split into ten past and four cancelled ones.
  expect(nameStays(reservations.all)).toBe('0225 0027 1785 7272 0152 7282 5096 5095 9736 0181 0857 9698 9731 2362');
  expect(nameStays(reservations.past)).toBe('2362 9698 9731 0181 9736 5095 5096 0152 7282 7272');
  expect(nameStays(reservations.cancelled)).toBe('0857 1785 0027 0225');
});

test('nothing found is told as such', async () => {
  answerRequests(mockEmptySuccessResponse);
  await expect(getMemberReservations()).resolves.toMatchObject({ hasReservations: false, reservations: { all: [] } });
  answerRequests(mockReservationNotFoundResponse, 404);
  // `toThrow` looks for this text with its case, so the `errmsg` of the document, 'Reservation NOT
  // Found ', would not match.
  await expect(getRetrieveReservations(mockParams)).rejects.toThrow('Reservation not found');
});
