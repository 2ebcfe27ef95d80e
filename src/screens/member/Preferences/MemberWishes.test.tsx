/*
 * Drives the preferences screen against a mock company: a test opens a section's sheet, changes
 * choices and applies them, then compares the summary rows with what the company or the device now
 * holds. The company is reset and a member signed in before each test, so records don't leak from
 * one to the next. Analytics events are caught rather than sent, and several tests check them as
 * well. The short helpers press by test id and expect the sheet they act on to be open.
 */
import { cleanupAsync, fireEventAsync, screen, waitFor, within } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { loyaltyService } from '@/services/loyaltyService';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { PreferencesIds as Ids } from './PreferencesIds';
import { PreferencesScreen } from './PreferencesScreen';

// FakeSheet's exports are spread last, so they replace those of the library's own mock where both
// have the same name.
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
  ...jest.requireActual<object>('../../../../jest/FakeSheet'),
}));
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const company = connectToCompany();
const sendEvent = jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
/**
 * Only watched, not replaced: the calls still reach the mock company, and a test can also prove
 * that none was made.
 */
const update = jest.spyOn(loyaltyService, 'updateMemberPreferences');

const ROOM = Ids.roomTypePreferencesSection;
const SEARCH = Ids.searchResultsPreferencesSection;
const BUSINESS = Ids.businessTravelPreferencesSection;
const EARNING = Ids.earningPreferencesSection;

/**
 * Waiting for the room section makes sure that the rows are there before a test presses one.
 */
const open = async () => {
  await renderScreen(PreferencesScreen, Screens.Preferences, undefined);
  await screen.findByTestId(ROOM);
};
const press = (id: string) => fireEventAsync.press(screen.getByTestId(id));
const edit = (section: string) => press(`${section}-edit-button`);
const type = (label: string, text: string) => fireEventAsync.changeText(screen.getByLabelText(`${label} Input`), text);
/**
 * A choice counts after three steps: open the dropdown, turn the wheel, press Done. The value is
 * the option's key, such as "PGA", not its label.
 */
const pick = async (id: string, value: string) => {
  await fireEventAsync.press(within(screen.getByTestId(id)).getByRole('combobox'));
  await fireEventAsync(screen.getByTestId('picker-wheel'), 'valueChange', value);
  await fireEventAsync.press(screen.getByRole('button', { name: 'Done' }));
};
const canApply = () => screen.getByTestId(Ids.editModalApplyButton).props.accessibilityState?.disabled !== true;
/**
 * Saving takes a while, so the closing is waited for. The sheet stays open when a save fails, so
 * its closing also tells that the save went through.
 */
const expectClosed = () => waitFor(() => expect(screen.queryByTestId(Ids.editModalApplyButton)).not.toBeOnTheScreen());
/**
 * The button is checked first, because a press on a disabled one does nothing and the test would
 * fail later with a less telling message.
 */
const apply = async () => {
  expect(canApply()).toBe(true);
  await press(Ids.editModalApplyButton);
};
const cancel = () => press(Ids.editModalCancelButton);
/**
 * The second text of a row is its value; the first is the row's label.
 */
const getValue = (id: string) => within(screen.getByTestId(id)).getAllByText(/./)[1]?.props.children as string;
const getEvents = () => sendEvent.mock.calls.flatMap(([data]) => data.myAccount ?? []);

/** What the company holds of the member, for sure. */
const readRecord = () => loyaltyService.getMemberProfile({});
/**
 * Writes each matching row as code and value, such as "BRAND_PREF: SK", so one comparison shows
 * both a wrong value and a row too many.
 */
const readWishes = async (detailCode: string) =>
  (await readRecord()).preferences
    ?.filter((row) => row.preferenceRuleDetailCode === detailCode)
    .map(({ preferenceRuleCode, value }) => `${preferenceRuleCode}: ${value}`);
const readAliases = async () =>
  (await readRecord()).aliases?.map(({ partnerProgramCode, alias }) => `${partnerProgramCode} ${alias}`);
const readCriteria = async () =>
  (await loyaltyService.getMemberPreferences(store.getState().auth.user?.membership_number ?? '')).FilterCriteria;

beforeEach(async () => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  // Clears the recorded calls but keeps the stubs in place, so events are counted from zero in
  // each test.
  jest.clearAllMocks();
  await company.request('/mock/reset', { method: 'POST' });
  await signInAs(company, 'greta@guests.example');
});
afterEach(async () => {
  // The screen is unmounted before the logout, so it isn't there to react when the session goes.
  await cleanupAsync();
  await logout();
});

test('wishes for a room are saved together, and taken back together', async () => {
  await open();
  const rows = [Ids.roomTypePreferenceItem, Ids.accessibilityPreferenceItem, Ids.smokingPreferenceItem];
  const readSummary = () => [...rows, Ids.corporateCodePreferenceItem].map(getValue);
  const none = ['No Preference', 'No Preference', 'Non Smoking', 'Zandoro Corporate Code'];
  expect(readSummary()).toEqual(none);

  await edit(ROOM);
  // A sheet in which nothing has changed has nothing to apply.
  expect(canApply()).toBe(false);
  await press(Ids.roomTypeTwoBed);
  await press(Ids.smokingCheckboxOption);
  // Seven digits are too few. The next entry has ten once its spaces are dropped, and is saved as
  // 1000037915.
  await type('Corporate Code', '1000-037');
  expect(screen.getByText('Corporate codes must be 10 digits')).toBeOnTheScreen();
  expect(canApply()).toBe(false);
  await type('Corporate Code', '1000 037 915');
  await apply();
  await expectClosed();
  expect(readSummary()).toEqual(['Two beds', 'No Preference', 'Smoking Room', '1000037915']);
  // One entry holds all the wishes, so bed, smoking and code went out in a single save.
  expect(await readCriteria()).toEqual([{ BedQuantity: 2, Smoking: true, CorpCode: '1000037915', accessible: false }]);

  await edit(ROOM);
  await press(Ids.editModalClearAllButton);
  await apply();
  await expectClosed();
  expect(readSummary()).toEqual(none);
  // Clearing takes the code out of the criteria, while the other wishes go back to zero or false.
  expect(await readCriteria()).toEqual([{ BedQuantity: 0, Smoking: false, accessible: false }]);
  // The events may follow after the sheet has closed, so they are waited for. They count the other
  // way round from the criteria: Smoking true is nonSmokingRoom false.
  await waitFor(() =>
    expect(getEvents()).toEqual([
      { preferences: { numberOfBeds: 'twoBed', nonSmokingRoom: false, corporateCode: '1000037915' } },
      { preferences: { numberOfBeds: 'noPreference', nonSmokingRoom: true, corporateCode: '' } },
    ]),
  );
});

test('a code that was changed elsewhere meanwhile stays', async () => {
  await open();
  await edit(ROOM);
  await press(Ids.roomTypeOneBed);
  // Written after the sheet was opened, so the sheet still knows the older criteria. Applying must
  // change the bed count alone and take the code from what the company holds now.
  const data = { BedQuantity: 0, Smoking: false, CorpCode: '1000047607', accessible: false };
  await loyaltyService.setFilterCriteria({ uniqueId: '', type: 'FilterCriteria', action: 'ADD', data });
  await apply();
  await expectClosed();
  expect(await readCriteria()).toEqual([{ ...data, BedQuantity: 1 }]);
  expect(getValue(Ids.corporateCodePreferenceItem)).toBe('1000047607');
});

test('a refused wish is not shown as saved, and waits in the sheet until it is', async () => {
  await open();
  await edit(ROOM);
  await press(Ids.accessibilityCheckboxOption);
  // Refuses the next call only; the second try below reaches the mock company again.
  jest.spyOn(loyaltyService, 'setFilterCriteria').mockResolvedValueOnce({ success: false });
  await apply();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Error', expect.stringContaining('unable to save')));
  expect(getValue(Ids.accessibilityPreferenceItem)).toBe('No Preference');
  await cancel();

  // Nothing is ticked this time: the refused wish is still chosen after the cancel, and apply
  // finds its button enabled.
  await edit(ROOM);
  await apply();
  await expectClosed();
  expect(getValue(Ids.accessibilityPreferenceItem)).toBe('Accessible Room');
  // The refused try reports nothing, so two tries leave one event.
  expect(getEvents()).toHaveLength(1);
});

test('the order and the amenities stay on the device; one brand goes into the member’s record', async () => {
  await open();
  await edit(SEARCH);
  await press('sort-order-distance');
  // The amenities may come later than the sheet itself, so this checkbox is waited for.
  await fireEventAsync.press(await screen.findByRole('checkbox', { name: 'Free Breakfast' }));
  await apply();
  await expectClosed();
  expect(update).not.toHaveBeenCalled();
  expect(getValue(Ids.sortOrderPreferenceItem)).toBe('Distance');
  expect(getValue(Ids.amenitiesFilterPreferenceItem)).toBe('Free Breakfast');

  await edit(SEARCH);
  // A second brand takes the place of the first, which is why SK alone reaches the record.
  await press('brand-TV');
  await press('brand-SK');
  await apply();
  await expectClosed();
  expect(getValue(Ids.brandsFilterPreferenceItem)).toBe('Skerrow by Zandoro');
  expect(await readWishes('BRAND_PREF_TYPE')).toEqual(['BRAND_PREF: SK']);

  await edit(SEARCH);
  await press(Ids.editModalClearAllButton);
  await apply();
  await expectClosed();
  expect(getValue(Ids.brandsFilterPreferenceItem)).toBe('No Preference');
  // Clearing the brand keeps its row in the record and empties the value.
  expect(await readWishes('BRAND_PREF_TYPE')).toEqual(['BRAND_PREF: ']);
  expect(store.getState().searchPreferences).toEqual({ sortOrder: 'noPreference', selectedAmenities: [] });
});

test('who travels for work says as what, and stands in the record once', async () => {
  const before = await readRecord();
  await open();
  await edit(BUSINESS);
  await press(Ids.businessTravelerCheckboxOption);
  // The tick alone isn't enough; the kind of traveler must be picked too.
  expect(canApply()).toBe(false);
  await pick(Ids.businessTravelCustomerTypeDropdown, 'travelBuyerManager');
  await apply();
  await expectClosed();
  expect(getValue(Ids.businessTravelPreferenceItem)).toBe('I am a Travel Buyer Manager');
  // One choice has three spellings: travelBuyerManager as key and in analytics, "Travel Buyer
  // Manager" on the screen, and "Travel Buyer/Manager" in the record.
  expect(await readWishes('BUSTRAVTYPE')).toEqual(['BUSTRAV: Travel Buyer/Manager']);

  await edit(BUSINESS);
  await press(Ids.businessTravelerCheckboxOption);
  await apply();
  await expectClosed();
  expect(getValue(Ids.businessTravelPreferenceItem)).toBe('Off');
  expect(await readWishes('BUSTRAVTYPE')).toEqual(['BUSTRAV: ']);
  const after = await readRecord();
  const others = after.preferences?.filter((row) => row.preferenceRuleDetailCode !== 'BUSTRAVTYPE');
  // With its own rows set aside, the record must equal the one read at the start: saving this wish
  // may not touch the member's other data.
  expect({ ...after, preferences: others }).toEqual(before);
  expect(getEvents()).toEqual([
    { preferences: { travelForBusiness: true, travelForBusinessType: 'travelBuyerManager' } },
    { preferences: { travelForBusiness: false, travelForBusinessType: '' } },
  ]);
});

test('miles need a partner and a number of one’s own; points need neither', async () => {
  const saveNumber = async (number: string) => {
    await type('Frequent Travel Partner Number', number);
    await apply();
    await expectClosed();
  };
  await open();
  await edit(EARNING);
  await press(Ids.earningTypeMilesOption);
  await pick(Ids.earningAirlineDropdown, 'PGA');
  // Blanks don't count as a number.
  await type('Frequent Travel Partner Number', '  ');
  expect(canApply()).toBe(false);
  await saveNumber('777');
  expect(getValue(Ids.pointTypePreferenceItem)).toBe('Pegasus Airlines');
  await edit(EARNING);
  await saveNumber('778');
  // The new number replaces 777 instead of standing beside it.
  expect(await readAliases()).toEqual(['PGA 778']);

  // The member changes without a reset of the company, so 778 still belongs to the first one. That
  // is why the second is refused it below.
  await cleanupAsync();
  await logout();
  await signInAs(company, 'theo@guests.example');
  await open();
  await edit(EARNING);
  await press(Ids.earningTypeMilesOption);
  await pick(Ids.earningAirlineDropdown, 'PGA');
  await saveNumber('778');
  expect(showAlert).toHaveBeenCalledWith('Error', 'Failed to update earning preference. Please try again.');
  expect(getValue(Ids.pointTypePreferenceItem)).toBe('Zandoro Rewards Points');
  // Miles and airline are still chosen from the refused try, so a new number is enough.
  await edit(EARNING);
  await saveNumber('779');
  expect(await readAliases()).toEqual(['PGA 779']);

  await edit(EARNING);
  await press(Ids.earningTypePointsOption);
  await apply();
  await expectClosed();
  expect(getValue(Ids.pointTypePreferenceItem)).toBe('Zandoro Rewards Points');
  // Going back to points takes the partner's number out of the record.
  expect(await readAliases()).toEqual([]);
});
