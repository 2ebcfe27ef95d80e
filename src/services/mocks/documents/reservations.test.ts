import { answerFromDocuments } from '../../../../jest/answerFromDocuments';

import { confirmReservation } from '../../reservations/confirmReservation';

beforeEach(answerFromDocuments);

test.each<[service: string, call: () => Promise<unknown>, answer: object]>([
  [
    'confirmReservation',
    () => confirmReservation({}),
    { status: 'success', roomDetails: [{ confirmation: 'CONF123' }] },
  ],
])('%s reads its sample document', async (_, call, answer) => {
  await expect(call()).resolves.toMatchObject(answer);
});
