import { appPlatform } from '@/platform/appInfo/appInfo';
import { secrets } from '@/platform/settings/secrets';
import { type RootState, store } from '@/store/store';

import { MemberChannel, X_ZAN_MDEV_HEADER_NAME } from './constants';
import type { LogLocale } from './logLocale';

/** The Cookie of every request, and the key of the development environments. */
export function getCommonHeaders(headers: Record<string, string> = {}): Record<string, string> {
  const state = store.getState();
  const common = { ...headers, Cookie: writeCookie(state) };
  const needsKey = state.app.environmentConfig.isDev && secrets.mobileDevKey;
  return needsKey ? { ...common, [X_ZAN_MDEV_HEADER_NAME]: secrets.mobileDevKey } : common;
}

/** The services expect the values as they stand, in this order and without blanks. */
function writeCookie({ auth, app }: RootState): string {
  const optional = [
    ['refresh_token', auth.refreshToken],
    ['access_token', auth.accessToken],
    ['id_token', auth.idToken],
    ['country_code', app.countryCode],
    ['region_code', app.regionCode ?? '*'],
  ].filter(([, value]) => value);
  const entries = [...optional, ['loglocale', `${JSON.stringify(makeLogLocale(app))};`]];
  return entries.map(([name, value]) => `${name}=${value}`).join(';');
}

const makeLogLocale = ({ language, uuid }: RootState['app']): LogLocale => ({
  language,
  channel: MemberChannel.MOBILE,
  timestamp: Date.now(),
  platform: appPlatform.toLowerCase(),
  seed: uuid,
  serviceVersion: '1.0',
});
