import { fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo, type TextInput, View } from 'react-native';

import { readTexts } from '../../../../jest/readTexts';
import { renderComponent } from '../../../../jest/renderComponent';
import type { ZANDTextInputProps } from './types';
import { ZANDTextInput } from './ZANDTextInput';

test.each<[string, ZANDTextInputProps, { name: string; hint?: string; placeholder?: string; texts: string[] }]>([
  ['plain', { placeholder: 'Yours' }, { name: 'Email Input', placeholder: 'Yours', texts: ['Email'] }],
  ['required', { accessibilityRequired: true }, { name: 'Email, Required Input', texts: ['Email'] }],
  ['named otherwise', { accessibilityLabel: 'Your mail' }, { name: 'Your mail Input', texts: ['Email'] }],
  [
    'wrong: the message is only spoken',
    { errorMessage: 'No mail', uiState: 'Error' },
    { name: 'Email Input', hint: 'No mail', texts: ['Email'] },
  ],
  [
    'in a form, empty: the placeholder alone',
    { placeholder: 'Yours', variant: 'form' },
    { name: 'Email Input', placeholder: 'Yours', texts: [] },
  ],
  [
    'in a form, filled: the label in its place',
    { placeholder: 'Yours', value: 'a@b.example', variant: 'form' },
    { name: 'Email Input', placeholder: '', texts: ['Email'] },
  ],
  [
    'in a form, wrong: label and message',
    { errorMessage: 'No mail', placeholder: 'Yours', uiState: 'Error', variant: 'form' },
    { name: 'Email Input', hint: 'No mail', placeholder: '', texts: ['Email', 'No mail'] },
  ],
  ['a prefix waits for a value', { prefix: '$' }, { name: 'Email Input', texts: ['Email'] }],
  ['a prefix before a value', { prefix: '$', value: '5' }, { name: 'Email Input', texts: ['Email', '$'] }],
])('%s', async (_case, props, { name, hint, placeholder, texts }) => {
  await renderComponent(<ZANDTextInput label="Email" {...props} />);
  const field = screen.getByLabelText(name).props;
  expect([field.accessibilityHint, field.placeholder]).toEqual([hint, placeholder]);
  expect(readTexts()).toEqual(texts);
});

test.each<[string, ZANDTextInputProps, ZANDTextInputProps]>([
  ['a value with a prefix', {}, { prefix: '#', value: '5' }],
  ['an error', { variant: 'form' }, { errorMessage: 'No mail', uiState: 'Error', value: 'a', variant: 'form' }],
  ['what stands beside the value', {}, { leftIcon: <View />, rightIcon: <View />, valueSuffix: <View /> }],
])('who types keeps the keyboard when there comes %s', async (_case, before, after) => {
  const ref = createRef<TextInput>();
  await renderComponent(<ZANDTextInput label="Code" ref={ref} {...before} />);
  const field = ref.current;
  await screen.rerenderAsync(<ZANDTextInput label="Code" ref={ref} {...after} />);
  expect(field).not.toBeNull();
  expect(ref.current === field).toBe(true);
});

test('the message under a field is spoken on iPhones too, which know no live regions', async () => {
  const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  await renderComponent(<ZANDTextInput errorMessage="No mail" variant="form" />);
  expect(speak.mock.lastCall?.[0]).toBe('No mail');
});

test.each<[string, ZANDTextInputProps, string]>([
  ['٠١٢٣٤٥٦٧٨٩ ۰۱۲۳۴۵۶۷۸۹', {}, '0123456789 0123456789'],
  ['٥ شارع النيل، شقة ٣', {}, '5 شارع النيل، شقة 3'],
  ['پلاک۱۲', {}, 'پلاک۱۲'],
  ['a١', { secureTextEntry: true }, 'a١'],
  ['a١', { secureTextEntry: false }, 'a١'],
])('typing %s into a field with %j gives %s', async (text, props, given) => {
  const onChangeText = jest.fn();
  await renderComponent(<ZANDTextInput label="Code" onChangeText={onChangeText} {...props} />);
  fireEvent.changeText(screen.getByLabelText('Code Input'), text);
  expect(onChangeText).toHaveBeenCalledWith(given);
});

test.each<[string, ZANDTextInputProps, object]>([
  ['an outline', {}, { borderWidth: 1, height: 48 }],
  ['no outline', { hasOutline: false }, { borderWidth: undefined }],
  ['an error without an outline', { hasOutline: false, uiState: 'Error' }, { borderColor: '#e00000' }],
  ['an error in a form grows', { uiState: 'Error', variant: 'form' }, { height: undefined, minHeight: 48 }],
  ['many lines', { multiline: true }, { maxHeight: 160, minHeight: 48 }],
  ['the caller has the last word', { containerStyle: { height: 60 }, uiState: 'Locked' }, { height: 60 }],
])('%s', async (_case, props, style) => {
  await renderComponent(<ZANDTextInput testID="field" {...props} />);
  expect(screen.getAllByTestId('field')[0]).toHaveStyle(style);
});

test.each<[string, ZANDTextInputProps, string[], number]>([
  ['one line', { readOnly: true, value: 'May 4' }, ['When', 'May 4'], 1],
  ['one line, empty', { placeholder: 'Dates', prefix: 'From ', readOnly: true }, ['When', 'From Dates'], 1],
  ['one line, locked', { readOnly: true, uiState: 'Locked', value: 'May 4' }, ['When', 'May 4'], 0],
  ['two lines', { numberOfLines: 2, value: 'May 4' }, ['When', 'May 4'], 1],
  ['two lines, disabled', { numberOfLines: 2, uiState: 'Disabled', value: 'May 4' }, ['When', 'May 4'], 0],
])('a field to press: %s', async (_case, props, texts, presses) => {
  const onPress = jest.fn();
  await renderComponent(<ZANDTextInput label="When" onPress={onPress} testID="field" {...props} />);
  expect(readTexts()).toEqual(texts);
  fireEvent.press(screen.getByTestId('field'));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
