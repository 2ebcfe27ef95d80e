import { renderHookAsync, act } from '@testing-library/react-native';

import { getZipMask } from './getZipMask';
import { applyMask, type Mask, maskText, maskTyped, matchesMask, unmaskText } from './masks';
import { useMaskedTextInput } from './useMaskedTextInput';

const american = getZipMask('US');

test.each([
  ['123456789', '00000-0000', '12345-6789'],
  ['12345', '00000-0000', '12345'],
  ['123456', '00000-0000', '12345-6'],
  ['k1a0b1', 'A0A 0A0', 'K1A 0B1'],
  ['K1A-0B1', 'A0A 0A0', 'K1A 0B1'],
  ['K1A0', 'A0A 0A0', 'K1A 0'],
  ['1', 'A0A 0A0', ''],
  ['1231', '00/00/0000', '12/31'],
  ['12a4', '00/00/0000', '12'],
  ['b1234abc', 'A0000AAA', 'B1234ABC'],
  ['AB9', 'aax', 'ab9'],
  ['12', '(00)', '(12'],
  ['', '(00)', ''],
  ['12', '#0) 0', '12)'],
])('%s in the mask %s is %s', (text, mask, masked) => {
  expect(maskText(text, mask)).toBe(masked);
});

test.each<[string, Mask | undefined, string]>([
  ['12345', american, '12345'],
  ['123456', american, '12345-6'],
  ['12345-', american, '12345'],
  ['12345678901234', american, '12345-6789'],
  ['SW1A 1aa', getZipMask('GB'), 'SW1A 1aa'],
  ['20001', getZipMask('AR'), '2000'],
  ['c14', getZipMask('AR'), 'C14'],
  ['c1425dkf', getZipMask('AR'), 'C1425DKF'],
  ['a-1', [], 'a-1'],
  ['a-1', undefined, 'a-1'],
])('typing %s into a field with the mask %j shows %s', (text, mask, shown) => {
  expect(applyMask(text, mask)).toBe(shown);
});

test.each([
  ['K1A 0B1', 'KA 0B1', 'KA 0B1'],
  ['KA 0B1', 'K2A 0B1', 'K2A 0B1'],
  ['K1A 0B1', 'K11A 0B1', 'K11A 0B1'],
  ['K1A 0B1', 'K1A 0B12', 'K1A 0B1'],
  ['K', 'KA', 'K'],
  ['K1A 0B', 'K1A 0', 'K1A 0'],
  ['K1A 0B1', '', ''],
])('a Canadian code that was %s and is typed into %s shows %s', (before, text, shown) => {
  expect(maskTyped(before, text, getZipMask('CA'))).toBe(shown);
});

test.each([
  ['AR', ['2000', 'C1425DKF'], ['200', 'C1425']],
  ['US', ['12345', '12345-6789', '123456789'], ['1234', '123456', '12345-678']],
  ['CA', ['k1a0b1', 'K1A 0B1'], ['K1A 0B', '11A 0B1']],
  ['us', ['', '-'], ['12345']],
])('postal codes of %s', (country, right, wrong) => {
  const matches = (text: string) => matchesMask(text, getZipMask(country));
  expect([right.filter(matches), wrong.filter(matches)]).toEqual([right, []]);
});

test('only ASCII letters and digits are text', () => {
  expect(unmaskText('Zoë 1-2_3')).toBe('Zo123');
});

test('a masked text outside a form follows its owner, and a new mask', async () => {
  const onText = jest.fn();
  const initialProps: { value?: string; mask: string } = { value: '1231', mask: '00/00/0000' };
  const { result, rerenderAsync } = await renderHookAsync(
    (props: typeof initialProps) => useMaskedTextInput({ ...props, onText }),
    { initialProps },
  );
  expect(result.current.value).toBe('12/31');
  await act(async () => result.current.onTextChange('12/315'));
  expect(onText).toHaveBeenCalledWith('12315', '12/31/5');
  expect(result.current.value).toBe('12/31'); // the owner did not take it
  await rerenderAsync({ value: '1231', mask: '00-00' });
  expect(result.current.value).toBe('12-31');
  await rerenderAsync({ value: undefined, mask: '00-00' });
  await act(async () => result.current.onTextChange('9'));
  expect(result.current.value).toBe('9');
});
