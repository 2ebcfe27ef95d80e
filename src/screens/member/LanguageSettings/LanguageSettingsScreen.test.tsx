import { act, fireEventAsync, screen } from '@testing-library/react-native';

import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { setLanguage } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderComponent } from '../../../../jest/renderComponent';
import { getSelectedLanguageLabel } from '../shared/language/languageLabel';
import { LanguageSettingsIds } from './LanguageSettingsIds';
import { LanguageSettingsScreen } from './LanguageSettingsScreen';

connectToCompany();
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();

const save = () => fireEventAsync.press(screen.getByTestId(LanguageSettingsIds.saveButton));
const getLanguage = () => store.getState().app.language;

test('the language changes when it is saved, with all texts, and is reported once', async () => {
  jest.spyOn(console, 'info').mockImplementation();
  await renderComponent(<LanguageSettingsScreen />);
  await save();
  await fireEventAsync.press(screen.getByRole('combobox', { name: 'Language' }));
  await fireEventAsync(screen.getByTestId('picker-wheel'), 'valueChange', 'de-de');
  await fireEventAsync.press(screen.getByRole('button', { name: 'Done' }));
  await screen.findByText('Deutsch');
  expect(getLanguage()).toBe('en-us');

  await save();
  expect(getLanguage()).toBe('de-de');
  await screen.findByText('Bevorzugte Sprache');
  await save();
  const changes = sendEvent.mock.calls.flatMap(([data]) => data.myAccount ?? []);
  expect(changes).toEqual([{ preferences: { preferredLanguage: 'Deutsch' } }]);
  await act(async () => store.dispatch(setLanguage('en-us')));
});

test.each([
  ['DE-de', 'Deutsch'],
  ['tr-tr', 'tr-tr'],
])('%s is called %s', (language, label) => {
  expect(getSelectedLanguageLabel(language, [{ value: 'de-de', label: 'Deutsch' }])).toBe(label);
});
