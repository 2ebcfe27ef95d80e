import { bundledAppConfig } from '@/content/appConfig/normalizeAppConfig';
import type { Advertising } from '@/platform/advertising/types';
import type { Feedback } from '@/platform/feedback/types';

const mockFeedback = {
  start: jest.fn<Promise<void>, Parameters<Feedback['start']>>(),
  setParameters: jest.fn(),
  showForm: jest.fn(async () => undefined as void),
};
const mockAdvertising = { start: jest.fn<Promise<void>, Parameters<Advertising['start']>>() };
const mockPush = { isAllowed: false, isAllowedNow: false, enable: jest.fn(async () => undefined) };
const mockIds = { partnerId: ' partner ', placementId: '' };

jest.mock('@/platform/feedback/feedback', () => ({ feedback: mockFeedback }));
jest.mock('@/platform/advertising/advertising', () => ({ advertising: mockAdvertising }));
jest.mock('@/platform/pushMarketing/pushMarketing', () => ({ pushMarketing: { enablePush: mockPush.enable } }));
jest.mock('@/platform/push/getIsPushAllowed', () => ({ getIsPushAllowed: async () => mockPush.isAllowed }));
jest.mock('@/platform/push/push', () => ({ requestPushPermission: async () => mockPush.isAllowedNow }));
jest.mock('@/platform/settings/settings', () => {
  const { settings } =
    jest.requireActual<typeof import('@/platform/settings/settings')>('@/platform/settings/settings');
  return { settings: { ...settings, advertising: mockIds } };
});

const levels = ['info', 'warn', 'error'] as const;
for (const level of levels) jest.spyOn(console, level).mockImplementation(() => undefined);

/** What has started stays so for as long as the app runs. */
beforeEach(() => {
  jest.resetModules();
  jest.clearAllMocks();
  mockFeedback.start.mockResolvedValue(undefined);
  mockAdvertising.start.mockResolvedValue(undefined);
});

const settle = () => new Promise((resolve) => setTimeout(resolve));

test.each([
  ['has started', async () => undefined, 1],
  ['ran already', () => Promise.reject(new Error('Error 10032')), 1],
  ['has failed', () => Promise.reject(new Error('offline')), 0],
  ['does not answer', () => new Promise<void>(() => undefined), 0],
])('a survey shows when its service %s', async (_name, start, shown) => {
  mockFeedback.start.mockImplementation(start);
  const { showMedalliaForm, startMedallia } = await import('./medalliaSDK');
  startMedallia();
  startMedallia();
  await settle();
  showMedalliaForm('general');
  await settle();
  expect(mockFeedback.start).toHaveBeenCalledTimes(1);
  expect(mockFeedback.showForm).toHaveBeenCalledTimes(shown);
});

test('each language has its form, and the answers are filed under the stay', async () => {
  const { showMedalliaForm, showMedalliaPastStayFeedback, startMedallia } = await import('./medalliaSDK');
  startMedallia();
  await settle();
  showMedalliaForm('general', 'es-xl');
  const stay = { brandId: 'ZA', propertyCode: '', confirmationNumber: '81', itineraryNumber: '' };
  showMedalliaPastStayFeedback({ ...stay, propertyName: '', gnr: '7' }, 'de-DE');
  await settle();
  expect(mockFeedback.showForm.mock.calls).toEqual([['28861'], ['27968']]);
  expect(mockFeedback.setParameters.mock.calls).toEqual([[{ ...stay, gnr: '7' }]]);
});

test.each([
  ['begin for who has allowed them', { isAllowed: true, isAllowedNow: false }, 1],
  ['begin for who allows them when asked', { isAllowed: false, isAllowedNow: true }, 1],
  ['never begin for who says no', { isAllowed: false, isAllowedNow: false }, 0],
])('pushes %s', async (_name, answers, times) => {
  Object.assign(mockPush, answers);
  const { startPushMarketing } = await import('./pushRegistration');
  startPushMarketing();
  startPushMarketing();
  await settle();
  expect(mockPush.enable).toHaveBeenCalledTimes(times);
});

test('the advertising partner starts once, with the referrer as configured', async () => {
  const { isFluentInitialized, startFluentOnce } = await import('./fluentSDK');
  const onError = jest.fn();
  const config = { ...bundledAppConfig, fluent: { referrerCode: 'app ', eligibleCountries: [] } };
  startFluentOnce(config, onError);
  expect(isFluentInitialized()).toBe(false);
  await settle();
  startFluentOnce(config, onError);
  expect(isFluentInitialized()).toBe(true);
  expect(mockAdvertising.start.mock.calls).toEqual([[{ apiKey: 'partner', referrer: 'app ' }]]);
});

test.each([
  ['is switched off', { enableFluent: false }, 'app', 'partner'],
  ['lacks a referrer', { enableFluent: true }, ' ', 'partner'],
  ['lacks its partner id', { enableFluent: true }, 'app', ' '],
])('no partner starts when it %s', async (_name, flags, referrerCode, partnerId) => {
  mockIds.partnerId = partnerId;
  const { deriveFluentInitArgs } = await import('./fluentSDK');
  const featureFlags = { ...bundledAppConfig.featureFlags, ...flags };
  expect(
    deriveFluentInitArgs({ ...bundledAppConfig, featureFlags, fluent: { referrerCode, eligibleCountries: [] } }),
  ).toBeNull();
});

test('a partner that failed is reported, and may be started again', async () => {
  const { initializeFluent, isFluentInitialized } = await import('./fluentSDK');
  const args = { apiKey: 'partner', referrer: 'app' };
  const onError = jest.fn();
  mockAdvertising.start.mockImplementationOnce(() => {
    throw new Error('broken');
  });
  await Promise.all([initializeFluent(args, onError), initializeFluent(args, onError)]);
  expect(onError.mock.calls).toEqual([[new Error('broken')]]);
  await initializeFluent(args);
  expect(isFluentInitialized()).toBe(true);
});
