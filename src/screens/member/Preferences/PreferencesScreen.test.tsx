/*
 * Drives the whole preferences screen against a mock company server, then reads the record back
 * through the service, so that what is shown and what is kept are both checked. Each test begins
 * with a reset server and Greta signed in, and may sign in somebody else. The store, the query
 * client and the online state are shared by the tests, so whatever a test changes there has to be
 * put back or must do no harm to the next.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, cleanupAsync, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { getMemberPreferencesQuery } from '@/auth/member/useGetMemberPreferences';
import { getDefaultMemberProfileParams, getMemberProfileQueryConfig } from '@/auth/member/useGetMemberProfile';
import { getMemberNumber, logout } from '@/auth/session/session';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { loyaltyService } from '@/services/loyaltyService';
import type { UpdateMemberProfileRequest } from '@/services/member/types';
import { chooseLanguage, setLanguage } from '@/store/slices/appSlice';
import { setPhoneToOptOut } from '@/store/slices/loyaltySlice';
import { queryClient } from '@/store/queryClient';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../../jest/makeTrouble';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import type { Trouble } from '../../../../mock-server/trouble';
import { PreferencesIds } from './PreferencesIds';
import { PreferencesScreen } from './PreferencesScreen';

// The fake sheet is spread last, so its exports replace those of the library's mock where both
// have the same name.
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
  ...jest.requireActual<object>('../../../../jest/FakeSheet'),
}));
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const company = connectToCompany();
/**
 * Resolves without sending anything. Clearing the mocks before each test forgets the calls but
 * keeps this behaviour.
 */
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();

const MARKETING = PreferencesIds.marketingPreferencesSection;
/**
 * Saving a consent and saving a language both go through this path, so trouble set here hits the
 * save and leaves loading alone.
 */
const UPDATE = '/ZORServices/loyalty/V4/member/update';

/**
 * The section is drawn only after the member's data has come, so waiting for it means that editing
 * is possible.
 */
const open = async () => {
  await renderScreen(PreferencesScreen, Screens.Preferences, undefined);
  await screen.findByTestId(MARKETING);
};
const press = (id: string) => fireEventAsync.press(screen.getByTestId(id));
const editMarketing = () => press(`${MARKETING}-edit-button`);
/**
 * A button without an accessibility state counts as enabled too.
 */
const canApply = () =>
  screen.getByTestId(PreferencesIds.editModalApplyButton).props.accessibilityState?.disabled !== true;
const apply = () => press(PreferencesIds.editModalApplyButton);
/**
 * The sheet closes some time after the press, once the save is through, hence the wait.
 */
const expectClosed = () =>
  waitFor(() => expect(screen.queryByTestId(PreferencesIds.editModalApplyButton)).not.toBeOnTheScreen());
/**
 * Alerts are forgotten between tests, not within one, so a second use in the same test would be
 * satisfied by the first alert.
 */
const expectRefused = async () => {
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.stringContaining('unable to save')));
};

/** What the company holds of the member, for sure. */
const readRecord = async () => {
  // Asks the service directly instead of reading the query client, and picks the fields that a
  // save of preferences could spoil.
  const { firstName, birthDate, addresses, emails, phones, preferences, aliases } =
    await loyaltyService.getMemberProfile({});
  return { firstName, birthDate, addresses, emails, phones, preferences, aliases };
};
/**
 * Gives texts such as "CP_ZR_SMS false", in the order of the record, or undefined if it has no
 * preferences.
 */
const readRows = async () =>
  (await readRecord()).preferences?.map((row) => `${row.preferenceRuleDetailCode} ${row.value}`);

/** A new row, as another program might leave it. */
const writeRow = (preferenceRuleDetailCode: string, value: string) => {
  // The row names no existing one, so writing the same code twice leaves two more rows. The test
  // of repeated consents builds on this.
  const preferences = [{ preferenceRuleCode: 'CP', preferenceRuleDetailCode, value }];
  const request = { updatePreferences: true, preferences } as UpdateMemberProfileRequest;
  return loyaltyService.updateMemberPreferences(request);
};

// Signing in comes last, so that it meets the server in its fresh state.
beforeEach(async () => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  jest.clearAllMocks();
  await company.request('/mock/reset', { method: 'POST' });
  await signInAs(company, 'greta@guests.example');
});
// The screen goes first, so that neither the logout nor the change of language reaches a mounted
// one. English has to be restored because the tests find things by English words such as "Edit"
// and "Language".
afterEach(async () => {
  await cleanupAsync();
  await logout();
  await act(async () => store.dispatch(setLanguage('en-us')));
});

test('only the consent that was touched changes in the company’s record', async () => {
  // Taken before anything is pressed, as the measure for the comparison below.
  const before = await readRecord();
  await open();
  await editMarketing();
  // Nothing differs from the saved choices yet, so there is nothing to apply.
  expect(canApply()).toBe(false);
  await press(PreferencesIds.marketingSubscribeSmsCheckboxOption);
  await apply();
  await expectClosed();
  expect(screen.getByText('Email Notifications On, Text Notifications Off')).toBeTruthy();
  // Compares the whole picked record, so a lost row, a changed order or a touched address would
  // fail as well. Only the value of CP_ZR_SMS may differ.
  expect(await readRecord()).toEqual({
    ...before,
    preferences: before.preferences?.map((row) =>
      row.preferenceRuleDetailCode === 'CP_ZR_SMS' ? { ...row, value: 'false' } : row,
    ),
  });
  // The event carries every consent as it stands after the save, not just the one that was
  // touched.
  const optIn = {
    email: true,
    aboutMyStay: true,
    brandOffers: true,
    zandoroOffers: true,
    zandoroRewards: true,
    sms: false,
  };
  // The closing of the sheet doesn't prove that the event has gone out, so this waits for it.
  await waitFor(() =>
    expect(sendEvent).toHaveBeenCalledWith(expect.objectContaining({ myAccount: { preferences: { optIn } } })),
  );
});

test('text messages that are allowed for a new number are not taken back with the leave for the old one', async () => {
  // Stands for an old number whose leave for text messages is still to be withdrawn.
  await act(async () => store.dispatch(setPhoneToOptOut('+14075550142')));
  await open();
  await editMarketing();
  // Some other consent has to change, or the sheet could not be applied.
  await press(PreferencesIds.marketingSubscribeThirdPartyCheckboxOption);
  await apply();
  await expectClosed();
  expect(store.getState().loyalty.phoneToOptOut).toBe('+14075550142'); // nobody has spoken of text messages
  // Each round flips the box: from on to off, then back to on. The second save is the one that a
  // leftover opt-out of the old number could undo.
  for (const state of ['Off', 'On']) {
    // oxlint-disable no-await-in-loop
    await editMarketing();
    await press(PreferencesIds.marketingSubscribeSmsCheckboxOption);
    await apply();
    await expectClosed();
    expect(screen.getByText(`Email Notifications On, Text Notifications ${state}`)).toBeTruthy();
    // oxlint-enable no-await-in-loop
  }
  // Once the member has decided about text messages, the number must no longer wait in the store.
  expect(store.getState().loyalty.phoneToOptOut).toBe('');
});

// Two shapes of refusal: an error reported by the service, and a status of 200 with an empty body.
// The second shows that the status alone must not count as success.
test.each<Pick<Trouble, 'kind' | 'status' | 'body'>>([
  { kind: 'serviceError' },
  { kind: 'httpError', status: 200, body: {} },
])('a refused consent (%j) is not shown as given, and can be tried again', async (trouble) => {
  const before = await readRecord();
  await open();
  await editMarketing();
  await press(PreferencesIds.editModalClearAllButton);
  // Fails a single request, so the second press of apply below gets through.
  await makeTrouble(company, { path: UPDATE, times: 1, ...trouble });
  await apply();
  await expectRefused();
  // The summary follows the saved consents, not the ticks in the open sheet, so it still says On.
  expect(screen.getByText('Email Notifications On, Text Notifications On')).toBeTruthy();
  expect(await readRecord()).toEqual(before);
  // The sheet stays open with its cleared ticks, and apply becomes available again after the
  // failed save, so the member needn't repeat the choice.
  await waitFor(() => expect(canApply()).toBe(true));
  await apply();
  await expectClosed();
  expect(screen.getByText('Email Notifications Off, Text Notifications Off')).toBeTruthy();
});

test('without a network a choice is refused at once, and not made later', async () => {
  const before = await readRecord();
  await open();
  await editMarketing();
  await press(PreferencesIds.editModalClearAllButton);
  // By default react-query pauses a mutation while offline and resumes it later. A consent must
  // not be given that way, after the member has been told that it failed.
  await act(async () => onlineManager.setOnline(false));
  await apply();
  await expectRefused();
  await press(PreferencesIds.editModalCancelButton);
  // Going online is the moment at which a paused mutation would be sent. It also restores the
  // manager that the other tests share.
  await act(async () => onlineManager.setOnline(true));
  expect(await readRecord()).toEqual(before);
});

test('a consent is never recorded twice, not even when its answer gets lost', async () => {
  await logout();
  await signInAs(company, 'nia@guests.example');
  await open();
  await editMarketing();
  await press(PreferencesIds.marketingSubscribeMarketingCheckboxOption);
  // The save reaches the company but its answer doesn't reach the app, so the app has to find out
  // that the consent was recorded.
  await makeTrouble(company, { path: UPDATE, kind: 'lost', times: 1 });
  await apply();
  await expectClosed();
  // The consent did arrive, so telling the member of a failure would be wrong.
  expect(showAlert).not.toHaveBeenCalled();
  await editMarketing();
  await press(PreferencesIds.marketingSubscribeMarketingCheckboxOption);
  await apply();
  await expectClosed();
  // The box was pressed twice, from off to on and back to off. One row with the last value shows
  // that the second save changed the row of the first instead of adding another.
  expect(await readRows()).toEqual(['CP_ZR_MARKETING false']);
});

test('a consent that stands in the record several times is withdrawn for good', async () => {
  // Greta already has a row for text messages with true, so the record now holds true, true and
  // false.
  await writeRow('CP_ZR_SMS', 'true');
  await writeRow('CP_ZR_SMS', 'false');
  await open();
  // Rows that contradict each other are shown as On here, although the last one says false.
  expect(screen.getByText('Email Notifications On, Text Notifications On')).toBeTruthy();
  await editMarketing();
  await press(PreferencesIds.marketingSubscribeSmsCheckboxOption);
  await apply();
  await expectClosed();
  // A single row left at true would keep the consent alive, so all three must be false.
  expect((await readRows())?.filter((text) => text.startsWith('CP_ZR_SMS'))).toEqual([
    'CP_ZR_SMS false',
    'CP_ZR_SMS false',
    'CP_ZR_SMS false',
  ]);
});

/**
 * Looks without throwing, so that a box that isn't there gives null.
 */
const findSmsBox = () => screen.queryByTestId(PreferencesIds.marketingSubscribeSmsCheckboxOption);

test('canceled ticks are forgotten, and who lives abroad can end text messages, but not begin them', async () => {
  await logout();
  await signInAs(company, 'amos@guests.example');
  await open();
  await editMarketing();
  await press(PreferencesIds.marketingSubscribeSmsCheckboxOption);
  // The saved consent is on, so one press takes the tick away.
  expect(findSmsBox()).not.toBeChecked();
  await press(PreferencesIds.editModalCancelButton);
  await expectClosed();
  await editMarketing();
  // Had the canceled press survived, the sheet would differ from the saved choices and could be
  // applied.
  expect(canApply()).toBe(false);
  await press(PreferencesIds.editModalClearAllButton);
  await apply();
  await expectClosed();
  // Clearing everything writes explicit false values. The rows stay in the record.
  expect(await readRows()).toEqual(['CP_ZR_MARKETING false', 'CP_3RD_PARTY_MARKETING false', 'CP_ZR_SMS false']);
  await editMarketing();
  // The box stays for as long as this screen is mounted, though the consent has just been
  // withdrawn.
  expect(findSmsBox()).not.toBeChecked();
  // A newly mounted screen starts from the saved false, and then the box is not offered at all.
  await cleanupAsync();
  await open();
  await editMarketing();
  expect(findSmsBox()).toBeNull();
});

/**
 * Turns the wheel and then confirms with Done, as a member would.
 */
const pickLanguage = async (language: string) => {
  await fireEventAsync.press(screen.getByRole('combobox', { name: 'Language' }));
  await fireEventAsync(screen.getByTestId('picker-wheel'), 'valueChange', language);
  await fireEventAsync.press(screen.getByRole('button', { name: 'Done' }));
};

// Before the others that choose a language: the device remembers that somebody has.
test('a device takes over the member’s language until somebody chooses one on it', async () => {
  // Written with other capitals than the app's own "de-de", so the test also covers matching the
  // stored form to a known language.
  await writeRow('CP_LANG_PREF', 'DE-de');
  await open();
  await waitFor(() => expect(store.getState().app.language).toBe('de-de'));
  // Unlike setLanguage, which the cleanup uses, this counts as a choice made on the device. The
  // record still says German, yet the newly opened screen must stay English.
  await act(async () => store.dispatch(chooseLanguage('en-us')));
  await cleanupAsync();
  await open();
  expect(await screen.findByText('English')).toBeTruthy();
  expect(store.getState().app.language).toBe('en-us');
});

test('the app speaks a language once the company has taken it, and keeps it', async () => {
  await open();
  // Only the first save fails; picking the same language again succeeds.
  await makeTrouble(company, { path: UPDATE, kind: 'httpError', times: 1 });
  await pickLanguage('de-de');
  await expectRefused();
  // The language must not run ahead of the record: after a refusal the app still speaks English.
  expect(store.getState().app.language).toBe('en-us');

  await pickLanguage('de-de');
  await waitFor(() => expect(store.getState().app.language).toBe('de-de'));
  expect(await readRows()).toContain('CP_LANG_PREF de-de');
});

test('the next member finds nothing of what the last one has typed, though nothing was drawn between them', async () => {
  await open();
  const edit = () => press(`${PreferencesIds.earningPreferencesSection}-edit-button`);
  await edit();
  await press(PreferencesIds.earningTypeMilesOption);
  await fireEventAsync.changeText(screen.getByLabelText('Frequent Travel Partner Number Input'), 'GRETA-7');
  // Signing in and loading both answers happen within one act, so the mounted screen goes straight
  // from one member to the next without a pending view that would have thrown its state away.
  await act(async () => {
    await signInAs(company, 'pavel@guests.example');
    const params = { ...getDefaultMemberProfileParams(), memberIdentifier: getMemberNumber() };
    await Promise.all([
      queryClient.fetchQuery(getMemberProfileQueryConfig(params, true)),
      queryClient.fetchQuery(getMemberPreferencesQuery(getMemberNumber() ?? '')),
    ]);
  });
  // Opens the sheet of the next member on the same mounted tree, where leftover text would show.
  await edit();
  expect(screen.queryByDisplayValue('GRETA-7')).toBeNull();
  expect(screen.getByTestId(PreferencesIds.earningTypePointsRadio)).toBeSelected();
});

test.each([
  ['the member', '/ZORServices/loyalty/V4/member/profile'],
  ['what is wished for in a room', '/ZORServices/loyalty/V4/member/preferences'],
])('nothing can be edited while the company doesn’t tell of %s', async (_subject, path) => {
  // Without a number of times the trouble lasts until it is ended, so repeated requests can't slip
  // past it.
  await makeTrouble(company, { path, kind: 'httpError' });
  await renderScreen(PreferencesScreen, Screens.Preferences, undefined);
  const retry = await screen.findByText('Retry');
  // One missing answer is enough to hold back every section, since editing would start from
  // unknown values.
  expect(screen.queryByText('Edit')).toBeNull();
  await endTrouble(company);
  await fireEventAsync.press(retry);
  expect(await screen.findByTestId(MARKETING)).toBeTruthy();
});
