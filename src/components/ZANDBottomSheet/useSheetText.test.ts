/*
 * Plays the screen that keeps the text, which answers later than the guest types.
 */
import { act, renderHookAsync } from '@testing-library/react-native';

import { useSheetText } from './useSheetText';

test('a text in a sheet shows at once, isn’t undone by what comes back late, and follows who keeps it', async () => {
  const keep = jest.fn();
  const { result, rerenderAsync } = await renderHookAsync((kept: string) => useSheetText(kept, keep), {
    initialProps: '1',
  });
  await act(async () => result.current[1]('12'));
  await act(async () => result.current[1]('123'));
  expect(keep.mock.calls).toEqual([['12'], ['123']]);
  // '12' comes back late and is known as typed, so '123' stays. '' was never typed, so it replaces
  // the text.
  for (const [kept, shown] of [
    ['12', '123'],
    ['123', '123'],
    ['', ''],
  ] as const) {
    // oxlint-disable-next-line no-await-in-loop
    await rerenderAsync(kept);
    expect(result.current[0]).toBe(shown);
  }
});
