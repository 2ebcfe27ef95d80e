/*
 * Tests `ZANDDropdown` through what a guest sees and presses, in its native and its searchable
 * kind. `renderDropdown` gathers the callbacks into one array, so the tests check not just which
 * calls came but in what order. The tables cover missing and unknown values, leaving without a
 * choice, and the texts the field shows.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { readTexts } from '../../../../jest/readTexts';
import { renderComponent } from '../../../../jest/renderComponent';
import type { ZANDDropdownProps } from './types';
import { ZANDDropdown } from './ZANDDropdown';

/**
 * The labels differ from the values, so a test can tell which of the two was searched or reported.
 * Two labels share "Korea", to give a filter more than one match.
 */
const options = [
  { label: 'United States', value: 'US' },
  { label: 'South Korea', value: 'KR' },
  { label: 'North Korea', value: 'KP' },
];

/** Notes every call in its order. */
async function renderDropdown(props: Partial<ZANDDropdownProps> = {}) {
  // Callbacks without a value push their own name, while `onValueChange` pushes the bare value: a
  // choice of "US" reads as "US", "blur".
  const calls: string[] = [];
  await renderComponent(
    <ZANDDropdown
      label="Country"
      onBlur={() => calls.push('blur')}
      onCancel={() => calls.push('cancel')}
      onOpen={() => calls.push('open')}
      onValueChange={(value) => calls.push(value)}
      options={options}
      testID="field"
      {...props}
    />,
  );
  return calls;
}

// "CA" is not in the list, so it must behave like no value at all.
test.each([
  ['there is no choice', {}],
  ['the choice is none of the options', { value: 'CA' }],
])('with the wheel never turned, "Done" reports the first option when %s', async (_case, props) => {
  const calls = await renderDropdown(props);
  fireEvent.press(screen.getByRole('combobox', { name: 'Country' }));
  // Opening the list alone must not report a value.
  expect(calls).toEqual([]);
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(calls).toEqual(['US', 'blur']);
});

test('a list that is left reports nothing; the chevron tells that it opened', async () => {
  const calls = await renderDropdown({ allowEmptySelection: false });
  fireEvent.press(screen.getByTestId('dropdown-chevron', { includeHiddenElements: true }));
  // More than one button can bear this name, so the first is taken.
  fireEvent.press(screen.getAllByRole('button', { name: 'Cancel' })[0]!);
  // Neither a value nor "cancel" nor "blur" may follow, although an empty selection is not allowed
  // here.
  expect(calls).toEqual(['open']);
});

test('a filter finds labels in any case, blanks around it ignored', async () => {
  const calls = await renderDropdown({ searchable: true, placeholder: 'Where?' });
  fireEvent.press(screen.getByTestId('field'));
  const filter = screen.getByPlaceholderText('Search');
  // "KP" is a value and occurs in no label, so this shows that values are not searched.
  fireEvent.changeText(filter, 'KP');
  expect(screen.getByText('No results found')).toBeOnTheScreen();
  fireEvent.changeText(filter, '  KOREA ');
  // The field shows its placeholder while nothing is chosen, so the pattern meets rows only. The
  // matches keep the order of the options.
  expect(screen.getAllByText(/Korea|States/).map(({ children }) => children)).toEqual([
    ['South Korea'],
    ['North Korea'],
  ]);
  fireEvent.press(screen.getByText('North Korea'));
  expect(calls).toEqual(['open', 'KP', 'blur']);
  // The filter must go with the sheet; otherwise the next opening would start with the old text.
  expect(screen.queryByPlaceholderText('Search')).toBeNull();
});

// "austria" is found by its alias, the others by their label. "MÉXICO" shows that accents are
// dropped from the typed text too, and "kibris" that the dotless "ı" counts as "i".
test.each([
  ['osterreich', 'Österreich'],
  ['austria', 'Österreich'],
  ['MÉXICO', 'Mexico'],
  ['italya', 'İtalya'],
  ['kibris', 'Kıbrıs'],
])('typed as %s, the filter finds %s', async (typed, found) => {
  const labels = ['Österreich', 'Mexico', 'İtalya', 'Kıbrıs'];
  const countries = labels.map((label) => ({
    label,
    value: label,
    alias: label === 'Österreich' ? 'Austria' : undefined,
  }));
  await renderDropdown({ searchable: true, options: countries });
  fireEvent.press(screen.getByTestId('field'));
  fireEvent.changeText(screen.getByPlaceholderText('Search'), typed);
  // Comparing the whole list proves both that the wanted row stays and that the other three are
  // gone.
  expect(labels.filter((label) => screen.queryByText(label))).toEqual([found]);
});

// Only the second case adds a value, as it alone has no choice, forbids an empty one and has a
// first option to fall back on.
test.each([
  ['nothing may be chosen', {}, ['open', 'cancel', 'blur']],
  ['the first option stands for nothing', { allowEmptySelection: false }, ['open', 'US', 'cancel', 'blur']],
  ['there is a choice', { allowEmptySelection: false, value: 'KR' }, ['open', 'cancel', 'blur']],
  ['there is nothing to choose', { allowEmptySelection: false, options: [] }, ['open', 'cancel', 'blur']],
])('a sheet left without a choice when %s', async (_case, props, expected) => {
  const calls = await renderDropdown({ searchable: true, ...props });
  fireEvent.press(screen.getByTestId('field'));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(calls).toEqual(expected);
});

// A value outside the options shows the placeholder, or "Select" where none is given. An error
// message appears even without the "Error" state.
test.each<[string, Partial<ZANDDropdownProps>, string[]]>([
  ['no choice', {}, ['Country', 'Select']],
  ['a value that is no option', { value: 'XX', placeholder: 'Where?' }, ['Country', 'Where?']],
  ['a floating label without a choice', { floatingLabel: true }, ['Select']],
  ['a floating label with one', { floatingLabel: true, value: 'KR' }, ['Country', 'South Korea']],
  ['an error', { errorMessage: 'Choose one' }, ['Country', 'Select', 'Choose one']],
])('%s shows %j', async (_case, props, texts) => {
  await renderDropdown(props);
  expect(readTexts()).toEqual(texts);
});

// Read-only wins over the error state and the required mark, which are both set here on purpose.
test('what is only to be read has neither list nor chevron, and asks for nothing', async () => {
  await renderDropdown({
    accessibilityRequired: true,
    errorMessage: 'No',
    readOnly: true,
    uiState: 'Error',
    value: 'KR',
  });
  const field = screen.getByRole('combobox', { name: 'Country' });
  expect(field).toBeDisabled();
  expect(field.props.accessibilityHint).toBeUndefined();
  expect(screen.queryByTestId('dropdown-chevron', { includeHiddenElements: true })).toBeNull();
});
