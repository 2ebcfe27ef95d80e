/*
 * Signs a member in, fills the store with link and rate codes, switches the environment and looks
 * for leftovers. The real store is used, so the slices' own reactions to the switch are tested
 * along with the hook.
 */
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';

import { useMemberData } from '@/auth/member/useMemberData';
import { applySpecialRateContext } from '@/booking/criteria/applySpecialRateContext';
import { loyaltyService } from '@/services/loyaltyService';
import { chooseLanguage } from '@/store/slices/appSlice';
import { setSessionParams, setTrackingParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { Providers } from '../../../../../jest/renderComponent';
import { signInAs } from '../../../../../jest/signInAs';
import { useSwitchEnvironment } from './useSwitchEnvironment';

const company = connectToCompany();

/**
 * Both hooks run in one component, so the test sees the profile just as a mounted screen would
 * during the switch.
 */
const useScreen = () => ({ member: useMemberData().memberProfile, switchEnvironment: useSwitchEnvironment() });

test('another environment knows neither the member nor the link of the last one, but speaks the same language', async () => {
  const { result } = await renderHookAsync(useScreen, { wrapper: Providers });
  await signInAs(company, 'greta@guests.example');
  await waitFor(() => expect(result.current.member.firstName).toBe('Greta'));
  // The same code goes into the link and booking data, so a single pattern can find it wherever it
  // is left.
  const codes = { corpCode: '1000037915' };
  await act(async () => {
    store.dispatch(chooseLanguage('de-de'));
    store.dispatch(setTrackingParams(codes));
    store.dispatch(setSessionParams(codes));
    applySpecialRateContext(codes);
  });
  // The profile must still be there after these changes, so that its absence later can be put down
  // to the switch.
  await waitFor(() => expect(result.current.member.firstName).toBe('Greta'));

  // Spied on only now, because signing in has already loaded the profile and those calls mustn't
  // count.
  const getMemberProfile = jest.spyOn(loyaltyService, 'getMemberProfile');
  await act(async () => result.current.switchEnvironment('stage'));
  expect(result.current.member).toEqual({});
  expect(getMemberProfile).not.toHaveBeenCalled();
  const { app, auth, booking, deeplink } = store.getState();
  expect(JSON.stringify({ auth, booking, deeplink })).not.toMatch(/1000037915|Greta/);
  expect(app).toMatchObject({ environment: 'stage', language: 'de-de' });
});
