import { focusManager } from '@tanstack/react-query';
import { act, renderHookAsync } from '@testing-library/react-native';

import { connectToCompany } from '../../../jest/connectToCompany';
import { makeTrouble } from '../../../jest/makeTrouble';
import { Providers } from '../../../jest/renderComponent';

import { useGetMobileLanguages } from '@/content/languageOptions';
import { useAJO } from '@/content/offers/useAJO';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';

import { useAskAgain } from './useAskAgain';

const company = connectToCompany();
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => {
  focusManager.setFocused(undefined);
  jest.useRealTimers();
});

test.each([
  ['comes once the service is well', 503, true],
  ['is not asked for again when the service has refused it', 404, false],
])('what the start has asked for in vain %s', async (_, status, isThere) => {
  await makeTrouble(company, { path: '/api/v1/languages', kind: 'httpError', status, times: 4 });
  const seen: string[] = [];
  const useStart = () => {
    useAskAgain();
    const { data, status: current } = useGetMobileLanguages();
    if (seen.at(-1) !== current) seen.push(current);
    return data;
  };
  const { result, unmountAsync } = await renderHookAsync(useStart, { wrapper: Providers });
  await pass(2); // the first two tries
  focusManager.setFocused(false);
  await pass(30);
  expect(result.current).toBeUndefined();
  focusManager.setFocused(true);
  await pass(120);
  expect(result.current !== undefined).toBe(isThere);
  expect(seen).toEqual(isThere ? ['pending', 'error', 'success'] : ['pending', 'error']);
  await unmountAsync();
});

const useOffers = () => {
  useAskAgain();
  return useAJO(['card']).isSuccess;
};

test('personal offers come once their platform, which is asked in a way of its own, is in reach', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(experiencePlatform, 'updatePropositions').mockResolvedValue();
  const read = jest.spyOn(experiencePlatform, 'getPropositions').mockResolvedValue({});
  read.mockRejectedValueOnce(new TypeError('Network request failed'));
  const { result, unmountAsync } = await renderHookAsync(useOffers, { wrapper: Providers });
  await pass(1);
  expect(result.current).toBe(false);
  await pass(5);
  expect(result.current).toBe(true);
  await unmountAsync();
});
