import type { DeviceVersion } from '@/content/appConfig/types';

import { evaluateForceUpdateState } from './evaluateForceUpdateState';

const now = new Date('2026-05-04T12:00:00Z');
const later = '2099-01-01T00:00:00Z';
const earlier = '2000-01-01T00:00:00Z';

test.each([
  ['6.0.0', '5.14.0', earlier, 'ok'],
  ['5.13.9', '5.14.0', later, 'warn'],
  ['5.13.9', '5.14.0', earlier, 'blocked'],
  ['5.13.9', '5.14.0', '2026-05-04T12:00:00Z', 'blocked'],
  ['5.13.9', '5.14.0', 'soon', 'warn'],
  ['5.13.9', '5.14.0', null, 'warn'],
  ['5.14', '5.14.0', earlier, 'ok'],
  ['5.14.0-rc1', '5.14.0', earlier, 'ok'],
  ['5.9.0', '5.10.0', earlier, 'blocked'],
  ['5.x.0', '5.14.0', earlier, 'ok'],
  ['5.13.0', '5.x.9', earlier, 'ok'],
  ['5.13.0', undefined, earlier, 'ok'],
])('installed %s, wanted %s from %s on: %s', (installed, version, dropDeadDate, status) => {
  expect(evaluateForceUpdateState({ version, dropDeadDate } as DeviceVersion, installed, now)).toBe(status);
});

test('nothing is wanted of a platform without an entry', () => {
  expect(evaluateForceUpdateState(null, '0.0.0', now)).toBe('ok');
});
