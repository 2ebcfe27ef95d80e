import { appPlatform } from '@/platform/appInfo/appInfo';
import { type RootState, store } from '@/store/store';

import { MemberChannel } from './constants';

/** What every request to the company's hosts tells of the session, the place and the language. */
export const getCommonHeaders = () => ({ Cookie: writeCookie(store.getState()) });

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

/** In which language, from where and by which device a request is made. */
const makeLogLocale = ({ language, uuid }: RootState['app']) => ({
  language,
  channel: MemberChannel.MOBILE,
  timestamp: Date.now(),
  platform: appPlatform.toLowerCase(),
  seed: uuid,
  serviceVersion: '1.0',
});
