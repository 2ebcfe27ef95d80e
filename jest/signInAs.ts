import { act } from '@testing-library/react-native';

import { persistLoyaltyCredentials } from '@/auth/session/session';

import type { createCompany } from '../mock-server/app';

/** Signs one of the company's members in. */
export async function signInAs(company: ReturnType<typeof createCompany>, email: string) {
  const answer = await company.request(`/mock/login?email=${email}`);
  const tokens = (await answer.json()) as Record<'access_token' | 'id_token' | 'refresh_token', string>;
  await act(async () =>
    persistLoyaltyCredentials({
      accessToken: tokens.access_token,
      idToken: tokens.id_token,
      refreshToken: tokens.refresh_token,
    }),
  );
}
