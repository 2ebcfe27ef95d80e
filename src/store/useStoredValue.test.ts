import { act, renderHookAsync } from '@testing-library/react-native';

import { appStorage } from './appStorage';
import { useStoredFlag, useStoredRecord } from './useStoredValue';

test('a screen follows the entries that it shows', async () => {
  const { result } = await renderHookAsync(() => ({
    flag: useStoredFlag('seen'),
    record: useStoredRecord<{ adults: number }>('party'),
  }));
  const read = () => [result.current.flag[0], result.current.record[0]];
  expect(read()).toEqual([undefined, undefined]);

  await act(async () => {
    appStorage.set('seen', true);
    result.current.record[1]({ adults: 2 });
  });
  expect(read()).toEqual([true, { adults: 2 }]);

  await act(async () => {
    result.current.flag[1](undefined);
    appStorage.set('party', '{"adults":');
  });
  expect(read()).toEqual([undefined, undefined]);
  expect(appStorage.getAllKeys()).toEqual(['party']);
});
