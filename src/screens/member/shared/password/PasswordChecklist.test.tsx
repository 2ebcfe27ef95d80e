/*
 * Renders the checklist for pairs of password and confirmation, then reads back the labels of the
 * ticked and the unticked lines. Together they must make six, so a line that goes missing fails a
 * row as well.
 */
import { screen } from '@testing-library/react-native';

import { renderComponent } from '../../../../../jest/renderComponent';
import { PasswordChecklist } from './PasswordChecklist';

const length = 'At least 8 characters';
const three = 'At least three of the following:';
const lower = 'Lower case letters (a-z)';
const upper = 'Upper case letters (A-Z)';
const digits = 'Numbers (0-9)';
const special = 'Special characters (!@#$%^&)';

const readLines = (checked: boolean) =>
  screen.queryAllByRole('checkbox', { checked }).map((line) => line.props['aria-label'] as string);

// "A-*é" has one tick: "-" and "*" are not among the listed special characters, and "é" is outside
// a-z.
test.each<[string, string, string[]]>([
  ['', 'A', []],
  ['abcdefgh', '', [length, lower]],
  ['Abcdefg1', 'x', [length, three, lower, upper, digits]],
  ['ab1!', '', [three, lower, digits, special]],
  ['A-*é', '', [upper]],
])('"%s", repeated as "%s", has its ticks at %j', async (password, confirmation, met) => {
  await renderComponent(<PasswordChecklist confirmation={confirmation} password={password} />);
  // The order counts too: labels are compared as they stand on the screen.
  expect(readLines(true)).toEqual(met);
  expect(readLines(false)).toHaveLength(6 - met.length);
});

test('nothing typed, nothing to check', async () => {
  await renderComponent(<PasswordChecklist confirmation="" password="" />);
  expect(screen.queryByText('Password must include:')).toBeNull();
});
