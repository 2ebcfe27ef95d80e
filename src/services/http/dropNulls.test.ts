/*
 * Checks through a registered client, not by calling `dropNulls`, what a caller gets to see of an
 * answer.
 */
import { answerRequests } from '../../../jest/answerRequests';

import { apiClient } from './registry';

// Parts are filtered before they are read themselves, so { beds: null } leaves {} in its list.
// Only a link that equals the placeholder exactly goes.
test.each([
  ['null fields', { name: 'Zandoro', phone: null, fee: 0, text: '' }, { name: 'Zandoro', fee: 0, text: '' }],
  ['null entries, however deep', [{ rooms: [null, { beds: null }] }, null], [{ rooms: [{}] }]],
  ['links that are still open', { url: 'https://TBD', to: 'https://TBD.example' }, { to: 'https://TBD.example' }],
  ['a text that holds such a body', '{"rooms":[null,1],"taxes":null}', { rooms: [1] }],
])('an answer comes without %s', async (_name, body, read) => {
  answerRequests(body);
  expect((await apiClient.get('/')).data).toEqual(read);
});

test('nothing but null stays null, for that is an answer too', async () => {
  answerRequests(null);
  expect((await apiClient.get('/')).data).toBeNull();
});
