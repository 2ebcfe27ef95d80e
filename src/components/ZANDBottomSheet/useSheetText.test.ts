import { act, renderHookAsync } from '@testing-library/react-native';

import { useSheetText } from './useSheetText';

test('a text in a sheet shows at once, and follows who keeps it', async () => {
  const keep = jest.fn();
  const { result, rerenderAsync } = await renderHookAsync((kept: string) => useSheetText(kept, keep), {
    initialProps: '12',
  });
  await act(async () => result.current[1]('132'));
  expect([result.current[0], keep.mock.lastCall]).toEqual(['132', ['132']]);
  await rerenderAsync('132');
  expect(result.current[0]).toBe('132');
  await rerenderAsync('');
  expect(result.current[0]).toBe('');
});
