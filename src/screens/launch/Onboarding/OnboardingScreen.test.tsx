/*
 * Walks through the onboarding screen on a fake clock, from the welcome page past the permission
 * questions to the end. Location, push and analytics are mocked, so each test decides how a
 * question is answered and can read which clicks were reported. Storage and the navigation state
 * show whether onboarding counts as completed and where the app goes next.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { requestLocationPermission } from '@/platform/location/location';
import { requestPushPermission } from '@/platform/push/push';
import { appStorage } from '@/store/appStorage';

import { readTexts } from '../../../../jest/readTexts';
import { renderScreen } from '../../../../jest/renderScreen';
import { wait } from '../../../../jest/wait';
import { OnboardingScreenIds } from './OnboardingIds';
import { OnboardingScreen } from './OnboardingScreen';

const mockDispatchEvent = jest.fn();
// The hook is called at render, long after the constant has its value, though Jest lifts this line
// above it.
jest.mock('@/analytics/useAnalytics', () => ({ useAnalytics: () => ({ dispatchEvent: mockDispatchEvent }) }));
jest.mock('@/platform/location/location', () => ({ requestLocationPermission: jest.fn() }));
jest.mock('@/platform/push/push', () => ({ requestPushPermission: jest.fn() }));

const open = () => renderScreen(OnboardingScreen, Screens.Onboarding, undefined, [Screens.Splash]);
const pressContinue = () => fireEvent.press(screen.getByTestId(OnboardingScreenIds.continueButton));
/**
 * The pattern fits the headings of both pages, and getByRole throws unless exactly one is found.
 * The result therefore tells which page is showing.
 */
const getHeading = () => screen.getByRole('header', { name: /Zandoro experience|In-Stay/ }).props.children;
/**
 * Cuts each reported event down to button text, target and description, so that a whole sequence
 * of clicks can be compared at once.
 */
const listClicks = () =>
  mockDispatchEvent.mock.calls.map(([{ xdmData }]) => [
    xdmData.buttonClick.buttonText,
    xdmData.buttonClick.buttonUrl,
    xdmData.buttonClick.componentDescription,
  ]);

beforeEach(() => {
  // queueMicrotask stays real, so work queued with it runs without the clock being moved.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  jest.mocked(requestPushPermission).mockReset().mockResolvedValue(false);
  mockDispatchEvent.mockReset();
  // The completed flag of one test would otherwise still be there in the next.
  appStorage.clearAll();
});
afterEach(async () => {
  await wait(500); // so long the app ignores a second press, wherever it is
  jest.useRealTimers();
});

const pageTwo = 'app://onboarding/page-2';

// The last column lists the click that the answer itself reports. A request that rejects reports
// none, yet the way goes on as after a refusal.
test.each([
  ['allowed', async () => 'granted' as const, [['Allow', pageTwo, 'Location Request']]],
  ['refused', async () => 'denied' as const, [["Don't Allow", pageTwo, 'Location Request']]],
  ['impossible', () => Promise.reject(new Error('no such service')), []],
])('both questions are asked once when the first is %s, and the way goes on', async (_name, answer, answers) => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.mocked(requestLocationPermission).mockReset().mockImplementation(answer);
  await open();
  expect(requestLocationPermission).not.toHaveBeenCalled();
  pressContinue();
  pressContinue(); // a double tap doesn't pass over the second page
  await wait(1000);
  expect(getHeading()).toBe('Enjoy the all new In-Stay Experience');
  // Reaching the second page isn't enough: the flag is written only after Continue is pressed
  // there.
  expect(appStorage.getString('@zand/onboarding-completed')).toBeUndefined();

  pressContinue();
  await wait(50);
  expect(requestLocationPermission).toHaveBeenCalledTimes(1);
  expect(requestPushPermission).toHaveBeenCalledTimes(1);
  // A single Continue towards page two, though the button was pressed twice, shows that the second
  // tap was dropped.
  expect(listClicks()).toEqual([
    ['Continue', pageTwo, 'Onboarding'],
    ...answers,
    ['Continue', 'app://onboarding/complete', 'Onboarding'],
  ]);
  expect(appStorage.getString('@zand/onboarding-completed')).toBe('true');
  // The first route must be the splash screen, told by its flow parameter to carry on with the
  // auth gate.
  const [route] = rootNavigationRef.getRootState()?.routes ?? [];
  expect([route?.name, route?.params]).toEqual([Screens.Splash, { flow: 'authGate' }]);
});

test('a question that nobody answers is left behind', async () => {
  jest.mocked(requestLocationPermission).mockReturnValue(new Promise(() => undefined));
  await open();
  pressContinue();
  // Together the two waits place the time limit between 14 and 15.5 seconds: the welcome page
  // still stands at the first check and is gone at the second.
  await wait(14_000);
  expect(getHeading()).toBe('Welcome to the new Zandoro experience');
  await wait(1500);
  expect(getHeading()).toBe('Enjoy the all new In-Stay Experience');
});

test('the benefits come one after another, three at most, and begin again', async () => {
  jest.mocked(requestLocationPermission).mockResolvedValue('granted');
  await open();
  const labels = ['Check-in on your phone', 'Use Digital Key', 'Book a Ride', 'Order Food Nearby'];
  // Hidden elements are included so that a card counts even when it is kept from screen readers.
  // Other texts on the page are filtered out.
  const readCards = () => readTexts({ includeHiddenElements: true }).filter((text) => labels.includes(text));
  expect(readCards()).toEqual([]);
  pressContinue();
  await wait(50);
  const [phone, key, ride, food] = labels;
  // The waits add up, so with the 50 ms above the checks fall about 550, 2050, 3550, 4050, 5050
  // and 6550 ms after the press. A new card comes roughly every 1500 ms. Once three are shown the
  // oldest leaves before the next arrives, which is why two remain at 4050. After the fourth the
  // first one returns.
  for (const [time, cards] of [
    [500, [phone]],
    [1500, [phone, key]],
    [1500, [phone, key, ride]],
    [500, [key, ride]],
    [1000, [key, ride, food]],
    [1500, [ride, food, phone]],
  ] as const) {
    // oxlint-disable-next-line no-await-in-loop
    await wait(time);
    expect(readCards()).toEqual(cards);
  }
});
