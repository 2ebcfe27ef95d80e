import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, type ReactNode, useEffect } from 'react';
import { FormProvider, useForm, type UseFormReturn, useWatch } from 'react-hook-form';

import { renderComponent } from '../../../jest/renderComponent';
import type { FieldHandle } from './fields/useTextField';
import { ZANDForm } from './ZANDForm';

type Values = Record<string, unknown>;
let form: UseFormReturn<Values>;

/** A form that finds fault with every value but "right", when it is sent. */
async function renderForm(children: ReactNode, defaultValues: Values = {}) {
  function Form() {
    const methods = useForm<Values>({
      defaultValues,
      resolver: (values) => ({
        values: {},
        errors: Object.fromEntries(
          Object.keys(values).flatMap((name) =>
            values[name] === 'right'
              ? []
              : [[name, { type: 'wrong', message: values[name] === 'mute' ? '' : 'Wrong' }]],
          ),
        ),
      }),
    });
    useEffect(() => {
      form = methods;
    });
    return <FormProvider {...methods}>{children}</FormProvider>;
  }
  await renderComponent(<Form />);
}
const press = (role: 'checkbox' | 'radio', name: string) =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));
const isHidden = () => screen.getByLabelText('Password Input').props.secureTextEntry as boolean;
const send = () => act(() => form.handleSubmit(() => undefined)());

test.each([
  ['its message', 'x', 'Wrong'],
  ["the caller's, if it has none", 'mute', 'Ask at the desk'],
])('an error shows over every other state, with %s', async (_case, value, message) => {
  await renderForm(
    <ZANDForm.Input errorMessage="Ask at the desk" name="a" testID="a" uiState="Locked" variant="form" />,
    { a: value },
  );
  await send();
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(screen.getAllByTestId('a')[0]).toHaveStyle({ borderColor: '#e00000' });
  await act(async () => fireEvent.changeText(screen.getAllByTestId('a')[1]!, 'right'));
  expect(screen.queryByText('Wrong')).toBeNull();
});

test('a checkbox and radio buttons write silently', async () => {
  const onValueChange = jest.fn();
  await renderForm(
    <>
      <ZANDForm.Checkbox accessibilityLabel="Terms" name="terms" onValueChange={onValueChange} />
      <ZANDForm.RadioButton accessibilityLabel="Text" fieldValue="text" name="by" onValueChange={onValueChange} />
      <ZANDForm.RadioButton accessibilityLabel="Call" fieldValue="call" name="by" onValueChange={onValueChange} />
    </>,
  );
  await press('checkbox', 'Terms');
  await press('checkbox', 'Terms');
  await press('radio', 'Radio button Call');
  await press('radio', 'Radio button Call');
  expect(onValueChange.mock.calls.flat()).toEqual([true, false, 'call', 'call']);
  expect(form.getValues()).toEqual({ terms: false, by: 'call' });
  expect(screen.getByRole('radio', { name: 'Radio button Call' })).toBeSelected();
  expect(screen.getByRole('radio', { name: 'Radio button Text' })).not.toBeSelected();
  expect(form.formState).toMatchObject({ errors: {}, touchedFields: {} });
});

test.each([
  [false, 1],
  [true, 0],
])('a choice is checked at once in a form that waits; its message suppressed: %s', async (isSuppressed, messages) => {
  const options = [{ label: 'Home', value: 'home' }];
  await renderForm(
    <ZANDForm.Dropdown label="Kind" name="kind" options={options} suppressErrorMessage={isSuppressed} />,
  );
  fireEvent.press(screen.getByRole('combobox', { name: 'Kind' }));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Done' })));
  expect(form.getValues('kind')).toBe('home');
  expect(screen.queryAllByText('Wrong')).toHaveLength(messages);
});

function StateField() {
  const states = useWatch<Values>({ name: 'states' }) as Record<string, string>;
  const options = Object.entries(states).map(([value, label]) => ({ label, value }));
  return <ZANDForm.Dropdown label="State" name="state" options={options} />;
}

test.each<[string, Record<string, string>, string]>([
  ['is none of the next list', { HK: 'Hong Kong' }, ''],
  ['means something else in the next list', { MO: 'Macau' }, ''],
  ['stands in the next list too', { MO: 'Missouri', TX: 'Texas' }, 'MO'],
  ['has another name in the same list', { MO: 'Misuri', CA: 'California' }, 'MO'],
])('a choice that %s', async (_case, states, expected) => {
  await renderForm(<StateField />, { states: { CA: 'California', MO: 'Missouri' }, state: 'MO' });
  await act(async () => form.setValue('states', states));
  expect(form.getValues('state')).toBe(expected);
});

test('a masked field stores the masked text and reports both', async () => {
  const calls: string[] = [];
  await renderForm(
    <ZANDForm.MaskedInput
      label="ZIP"
      mask="00000"
      name="zip"
      onChangeText={(text) => calls.push(`masked ${text}`)}
      onUnmaskedChange={(text) => calls.push(`typed ${text}`)}
    />,
    { zip: 'abc' },
  );
  const field = screen.getByLabelText('ZIP Input');
  expect(field.props.value).toBe('abc');
  await act(async () => fireEvent.changeText(field, '123456'));
  expect(calls).toEqual(['masked 12345', 'typed 123456']);
  expect(form.getValues('zip')).toBe('12345');
});

test('a number is written anew when its country changes, and cleared by its handle', async () => {
  const ref = createRef<FieldHandle>();
  const onCountryCodeChange = jest.fn();
  await renderForm(
    <ZANDForm.PhoneNumberInput label="Phone" name="phone" onCountryCodeChange={onCountryCodeChange} ref={ref} />,
  );
  await act(async () => fireEvent.changeText(screen.getByLabelText('Phone Input'), '213 555-01'));
  expect(form.getValues('phone')).toBe('(213) 555-01');
  fireEvent.press(screen.getByRole('combobox', { name: 'Country' }));
  await act(async () => fireEvent(screen.getByTestId('picker-wheel'), 'valueChange', 'IN'));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Done' })));
  expect(onCountryCodeChange).toHaveBeenCalledWith('IN');
  expect(form.getValues('phone')).toBe('2135 550 1');
  await act(async () => fireEvent.changeText(screen.getByLabelText('Phone Input'), '+49 171 2345678'));
  expect(onCountryCodeChange).toHaveBeenLastCalledWith('DE');
  expect(form.getValues('phone')).toBe('0171 2345678');
  await act(async () => ref.current?.clear());
  expect(form.getValues('phone')).toBe('');
});

test('a country that the list lacks stays for who only looks at the list', async () => {
  const onCountryCodeChange = jest.fn();
  await renderForm(
    <ZANDForm.PhoneNumberInput
      label="Phone"
      name="phone"
      onCountryCodeChange={onCountryCodeChange}
      selectedCountryCode="PR"
    />,
  );
  const list = screen.getByRole('combobox', { name: 'Country' });
  expect(list).toHaveAccessibilityValue({ text: 'PR (+1)' });
  fireEvent.press(list);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Done' })));
  expect(onCountryCodeChange).toHaveBeenLastCalledWith('PR');
});

test('a password is hidden until the guest asks, and says nothing when it is wrong', async () => {
  await renderForm(<ZANDForm.Password label="Password" name="password" />, { password: 'x' });
  await send();
  expect(screen.queryByText('Wrong')).toBeNull();
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Show password' }));
  expect(isHidden()).toBe(false);
  expect(screen.getByLabelText('Password Input').props.autoCorrect).toBe(false);
  fireEvent.press(screen.getByRole('button', { name: 'Hide password' }));
  expect(isHidden()).toBe(true);
});
