/*
 * Checks what a stay's sample records look like in a given phase with given features, as a table
 * of cases. Each case goes through `summarize`, which lays the overrides over `MOCK_FEATURES` and
 * boils the result down to two shortened times, the key statuses and the check-out flag.
 */
import { getMockCanaryData, MOCK_FEATURES } from './mockCanaryData';

const summarize = (phase?: string, features: Partial<typeof MOCK_FEATURES> = {}) => {
  const { checkInDetails, keys, isCheckOutComplete } = getMockCanaryData(phase, { ...MOCK_FEATURES, ...features });
  // Keeps month, day and hour: '2026-03-28T10:00:00Z' becomes '03-28T10', and a missing time stays
  // undefined.
  const times = [checkInDetails?.submittedAt, checkInDetails?.allStepsCompletedAt].map((time) => time?.slice(5, 13));
  return [...times, keys.map(({ status }) => status).join(), isCheckOutComplete];
};

const inHouse = { isCheckedIn: true };
const withKey = { ...inHouse, digitalKeyActivated: true };

test.each([
  [undefined, {}, [undefined, undefined, '', false]],
  ['no such phase', inHouse, ['03-28T10', undefined, 'pending', false]],
  ['during-stay', {}, ['03-28T10', undefined, '', false]],
  ['during-stay', withKey, ['03-28T10', undefined, 'activated', false]],
  ['during-stay', { ...withKey, digitalKey: false }, ['03-28T10', undefined, '', false]],
  ['checkout-waiting', {}, ['03-26T10', undefined, '', false]],
  ['checkout-waiting', inHouse, ['03-28T10', undefined, 'pending', false]],
  ['checkout-complete', inHouse, ['03-26T10', '03-28T12', 'pending', true]],
])('in phase %s with %j a stay has these records', (phase, features, expected) => {
  expect(summarize(phase, features)).toEqual(expected);
});
