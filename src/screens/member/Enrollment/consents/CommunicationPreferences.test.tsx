/*
 * Checks the list of consents by itself, with the parent's handlers replaced by mocks. The two
 * policies cover opposite cases: one has every part, two links and a tick, the other has only a
 * name. Presses go through the rendered boxes and links, and the tests compare what reached the
 * handlers.
 */
import { fireEventAsync, screen } from '@testing-library/react-native';

import type { LegalCopyItem } from '@/content/types';

import { renderComponent } from '../../../../../jest/renderComponent';
import { EnrollmentIds } from '../EnrollmentIds';
import { CommunicationPreferences } from './CommunicationPreferences';

/**
 * Takes both the reported link text and the opened address, because one shared list shows which of
 * them came first.
 */
const calls: string[] = [];
/**
 * The name has to begin with "mock": Jest lifts jest.mock above the declarations and lets its
 * factory refer only to outer variables named that way.
 */
const mockOpenLink = jest.fn((address: string) => calls.push(address));
jest.mock('@/auth/links/useOpenExternalLink', () => ({ useOpenExternalLink: () => ({ openLink: mockOpenLink }) }));
const toggle = jest.fn();

const policies: LegalCopyItem[] = [
  {
    id: { html: 'terms' },
    name: { html: '<b>Programme terms</b>' },
    description: {
      html: '<p>I accept the <a href="https://a.example/terms">terms</a> and the <a href="https://a.example/privacy">privacy notice</a>.</p>',
    },
    makeItRequired: true,
    checkboxStatus: true,
  },
  { name: { html: 'Text messages' } },
];

const renderConsents = (props: Partial<Parameters<typeof CommunicationPreferences>[0]> = {}) =>
  renderComponent(
    <CommunicationPreferences
      handlePolicyCheckboxChange={toggle}
      isLoading={false}
      onPolicyLinkPress={(text) => calls.push(text)}
      policies={policies}
      {...props}
    />,
  );
const getBox = (name: string) => screen.getByRole('checkbox', { name });

test.each([{ isLoading: true }, { policies: [] }, { policies: undefined }])(
  'nothing is asked, and nothing promised, with %j',
  async (props) => {
    await renderConsents(props);
    expect(screen.toJSON()).toBeNull();
  },
);

test('each consent says what it is, whether it is needed and whether it is given', async () => {
  await renderConsents();
  expect(screen.getByText('Programme terms (Required)')).toBeOnTheScreen();
  const [terms, messages] = [getBox('Programme terms (Required) checkbox'), getBox('Text messages checkbox')];
  expect(terms).toBeSelected();
  expect(messages).not.toBeSelected();
  await fireEventAsync.press(terms);
  await fireEventAsync.press(messages);
  // The policy without an id reports an empty string, while its test ID below falls back to its
  // place in the list, 1.
  expect(toggle.mock.calls).toEqual([['terms'], ['']]);
  const { communicationPreferencesContainerItem: row } = EnrollmentIds;
  expect(screen.getByTestId(`${row}-terms`)).toBeOnTheScreen();
  expect(screen.getByTestId(`${row}-1`)).toBeOnTheScreen();
});

test('a link is reported before it opens', async () => {
  await renderConsents();
  const { communicationPreferencesContainerItemTextLink: link } = EnrollmentIds;
  // The two links answer to 1 and 3, which fits a count of the text's pieces with the plain ones
  // included.
  await fireEventAsync.press(screen.getByTestId(`${link}-3`));
  expect(calls).toEqual(['privacy notice', 'https://a.example/privacy']);
  expect(screen.getByTestId(`${link}-1`)).toHaveTextContent('terms');
});

test('no consent changes while the request runs', async () => {
  // An earlier test has pressed both boxes, so the record is emptied before this one claims that
  // nothing was called.
  toggle.mockClear();
  await renderConsents({ disabled: true });
  await fireEventAsync.press(getBox('Text messages checkbox'));
  expect(getBox('Text messages checkbox')).toBeDisabled();
  expect(toggle).not.toHaveBeenCalled();
});
