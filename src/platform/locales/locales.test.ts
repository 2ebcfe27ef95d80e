import { getLocales } from 'expo-localization';

import { getDeviceLocales } from './locales';

jest.mock('expo-localization');

test('regional preferences on Android are no part of the language', () => {
  const preferred = ['en-US-u-mu-celsius', 'zh-Hant-TW-u-fw-mon-mu-celsius', 'pt-BR'];
  jest.mocked(getLocales).mockReturnValue(preferred.map((languageTag) => ({ languageTag })) as never);
  expect(getDeviceLocales().map(({ languageTag }) => languageTag)).toEqual(['en-US', 'zh-Hant-TW', 'pt-BR']);
});
