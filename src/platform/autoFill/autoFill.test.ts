import { Platform, type TextInputProps } from 'react-native';

import { autoFill } from './autoFill';

type Field = (props: TextInputProps) => { props: TextInputProps };

/** What Android and iPhones hear of a field, after React Native's own translation. */
function translate(hints: TextInputProps) {
  const path = 'react-native/Libraries/Components/TextInput/TextInput';
  const { default: field } = jest.requireActual<{ default: Field }>(path);
  jest.replaceProperty(Platform, 'OS', 'android');
  const { autoComplete } = field(hints).props;
  jest.replaceProperty(Platform, 'OS', 'ios');
  return [autoComplete, field(hints).props.textContentType];
}

test.each([
  ['street', 'street-address', 'streetAddressLine1'],
  ['streetDetails', 'postal-address-extended', 'streetAddressLine2'],
  ['city', 'postal-address-locality', 'addressCity'],
  ['phone', 'tel-national', 'telephoneNumber'],
] as const)('%s is %s on Android and %s on iPhones', (field, ...hints) => {
  expect(translate(autoFill[field])).toEqual(hints);
});
