import { act, waitFor } from '@testing-library/react-native';
import { createHash } from 'node:crypto';
import { Linking } from 'react-native';

import { company, renderApp } from '../../../jest/renderApp';
import { logout } from '@/auth/session/session';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { setPendingDestination } from '@/store/slices/deeplinkSlice';
import { setOpenSignIn } from '@/store/slices/signInSlice';
import { store } from '@/store/store';

// What the screens show is their own tests' matter.
jest.mock('@/app/routes', () => {
  const { NamedScreen } = jest.requireActual<typeof import('../../../jest/NamedScreen')>('../../../jest/NamedScreen');
  const { routes } = jest.requireActual<{ routes: object[] }>('@/app/routes');
  return { routes: routes.map((route) => ({ ...route, component: NamedScreen })) };
});

const getRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);

const startApp = (address: string) => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(address);
  return renderApp();
};
/** The guest has looked into the app before they went on in the browser. */
const comeToRunningApp = async (address: string) => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  const listen = jest.spyOn(Linking, 'addEventListener').mockClear();
  await renderApp();
  await act(async () => listen.mock.calls.forEach(([, tell]) => tell({ url: address })));
};

test.each([
  ['starts the app', startApp],
  ['comes to an app that runs again', comeToRunningApp],
])('after the phone has ended the app, a sign-in that %s opens the link that wanted it', async (_name, comeBack) => {
  jest.spyOn(console, 'info').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  const codeVerifier = 'verifier';
  const returnAddress = 'demo://identity/callback';
  const request = new URLSearchParams({
    email: 'greta@guests.example',
    state: 'state',
    redirect_uri: returnAddress,
    code_challenge: createHash('sha256').update(codeVerifier).digest('base64url'),
  });
  const page = await company.request(`/authorize?${request.toString()}`, { method: 'POST' });
  // As the last run has left them.
  store.dispatch(setOpenSignIn({ state: 'state', codeVerifier, returnAddress, openedAt: Date.now() }));
  store.dispatch(setPendingDestination({ screen: 'Booking', validatedParams: {}, createdAt: Date.now() }));

  await comeBack(page.headers.get('location') ?? '');
  await waitFor(() => expect(getRoutes()).toEqual([Screens.Tabs, Screens.Booking]));
  expect(store.getState().auth.user?.email).toBe('greta@guests.example');
  expect(store.getState().deeplink.pendingDestination).toBeNull();
  await act(logout);
});
