import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { bookingService } from '@/services/bookingService';
import type { Reservation } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { setOpenChanges } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../jest/connectToCompany';
import { findStayToCome } from '../../../jest/findStayToCome';
import { endTrouble, makeTrouble } from '../../../jest/makeTrouble';
import { signInAs } from '../../../jest/signInAs';
import type { Trouble } from '../../../mock-server/trouble';
import { readMemberLists } from './reservationLists';
import { extendStay } from './testing/extendStay';
import { getRetrieveReservationQuery } from './useRetrieveReservation';

const company = connectToCompany();
const ask = jest.spyOn(bookingService, 'retrieveReservation');
const lookUp = (confirmation: string, firstName = 'Greta', lastName = 'Oduya') =>
  queryClient.fetchQuery(getRetrieveReservationQuery({ confirmation, firstName, lastName }));

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  ask.mockClear();
});
afterEach(() => queryClient.clear());

test('a stay is found whatever the letters’ case and the blanks around them', async () => {
  const answer = await company.request('/mock/members');
  const { members } = (await answer.json()) as { members: { name: string; stays: string[] }[] };
  const [confirmation = ''] = members.find(({ name }) => name === 'Greta Oduya')?.stays[0]?.split(' ') ?? [];
  const { retrieve } = await lookUp(` ${confirmation.toLowerCase()} `, ' GRETA', 'ODUYA ');
  expect(retrieve?.confirmation).toBe(confirmation);
  const kept = (firstName: string, lastName: string) =>
    queryClient.getQueryData(getRetrieveReservationQuery({ confirmation, firstName, lastName }).queryKey);
  expect(kept('GRETA', 'ODUYA')).toBeDefined();
  // Whoever names another guest has to ask.
  expect([kept('Ada', 'ODUYA'), kept('GRETA', 'Moss')]).toEqual([undefined, undefined]);
});

/** Where the stay would be, as the service may write it. */
const refuseInside = (errorCode: string, errorText = 'No') => ({
  status: 'OK',
  retrieve: { confirmation: '', rooms: [], errorCode, errorText },
});

test.each<Omit<Trouble, 'path' | 'kind'> | undefined>([
  undefined,
  { status: 200, body: { status: 'Error' } },
  { status: 404, body: { status: 'Error' } },
  { status: 200, body: refuseInside('111') },
])('no such stay is an answer, which comes at once (%j)', async (answer) => {
  if (answer) await makeTrouble(company, { path: '/TQRServices', kind: 'httpError', ...answer });
  expect(await lookUp('NOBODY')).toMatchObject({ status: 'Error' });
  expect(ask).toHaveBeenCalledTimes(1);
  await endTrouble(company);
});

test.each<Omit<Trouble, 'path'>>([
  { kind: 'httpError' },
  { kind: 'serviceError' },
  { kind: 'serviceError', body: { status: 'Error', errorCode: '448', errmsg: 'System error' } },
  { kind: 'serviceError', body: refuseInside('448', 'System error') },
  { kind: 'serviceError', body: refuseInside('500') },
  { kind: 'httpError', status: 504, body: { status: 'Error', errmsg: 'Timeout' } },
  { kind: 'httpError', status: 500, body: { status: 'Error' } },
  { kind: 'httpError', status: 500, body: { status: 'Error', InternalErrorCode: '500', errmsg: 'Failed' } },
])('a look-up that fails (%j) doesn’t say that there is no such stay', async (trouble) => {
  await makeTrouble(company, { path: '/TQRServices', ...trouble });
  await expect(lookUp('NOBODY')).rejects.toMatchObject({ name: 'ServiceError' });
  await endTrouble(company);
  expect(ask).toHaveBeenCalledTimes(2);
});

/** On another device. */
const cancelStay = (_: typeof company, { confirmationNumber: confirmation, rooms }: Reservation) =>
  bookingService.cancelReservation({ ...rooms, confirmation } as never);

test.each([
  ['longer', extendStay],
  ['canceled', cancelStay],
])('a list that doesn’t know the stay as %s is loaded anew, once for each answer', async (_name, change) => {
  await signInAs(company, 'greta@guests.example');
  const list = getMemberReservationsQuery('7');
  const [stay] = readMemberLists(await queryClient.fetchQuery(list)).future;
  const { confirmationNumber, rooms } = stay!;
  const booked = { ...stay!, rooms: { ...rooms } };
  // As lists write them at times.
  Object.assign(rooms, { ratePlan: rooms.ratePlan?.toLowerCase(), roomType: rooms.roomType?.toLowerCase() });
  const isOutdated = () => queryClient.getQueryState(list.queryKey)?.isInvalidated;
  await lookUp(confirmationNumber, rooms.firstName, rooms.lastName);
  expect(isOutdated()).toBe(false);
  await change(company, booked);
  await lookUp(confirmationNumber, rooms.firstName, rooms.lastName);
  expect(isOutdated()).toBe(true);
  await queryClient.fetchQuery(list);
  expect(isOutdated()).toBe(false);
});

test.each(['canceled', 'unknown'])(
  'while nobody knows what became of a change, it tells nothing that the old number is %s',
  async (oldNumber) => {
    await company.request('/mock/reset', { method: 'POST' });
    await signInAs(company, 'greta@guests.example');
    await company.request('/mock/changes', { method: 'POST', body: JSON.stringify({ oldNumber }) });
    const stay = await findStayToCome();
    const { firstName, lastName } = stay.rooms;
    const find = () => lookUp(stay.confirmationNumber, firstName, lastName);
    const before = await find();
    const change = { wish: `${stay.confirmationNumber} another`, id: 'change-1', isLost: true, sentOn: '2026-05-04' };
    store.dispatch(setOpenChanges([change]));
    await extendStay(company, stay);
    await expect(find()).rejects.toMatchObject({ name: 'AnswerLostError' });
    const { queryKey } = getRetrieveReservationQuery({ confirmation: stay.confirmationNumber, firstName, lastName });
    expect(queryClient.getQueryData(queryKey)).toEqual(before);
    store.dispatch(setOpenChanges([]));
    expect((await find()).retrieve?.cancellation).not.toBe('');
  },
);
