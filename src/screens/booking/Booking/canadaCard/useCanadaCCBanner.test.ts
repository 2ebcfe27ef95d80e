/*
 * Renders the banner hook within the app's providers and checks which card title it ends up with
 * for a given language, entered country and member. A small wrapper hook adds the loading state of
 * the member data, so that the checks wait for both loads. The store is shared between the rows,
 * and each row is followed by a logout.
 */
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';

import { useMemberData } from '@/auth/member/useMemberData';
import { logout } from '@/auth/session/session';
import { setLanguage } from '@/store/slices/appSlice';
import { clearGuestInformation, updateGuestInformation } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { Providers } from '../../../../../jest/renderComponent';
import { signInAs } from '../../../../../jest/signInAs';
import { useCanadaCCBanner } from './useCanadaCCBanner';

const company = connectToCompany();
function useBanner() {
  const { isLoading } = useMemberData();
  const banner = useCanadaCCBanner();
  return { ...banner, isSettled: !isLoading && !banner.isLoading };
}

afterEach(() => act(() => logout()));

const first = 'Earn points across Canada';
const second = 'More nights across Canada';

// A country that was entered outranks the language and the member: "US" hides the banner even for
// odile, who holds a Canadian card. The comparison heeds case, so "ca" is not Canada.
test.each([
  ['fr-CA', '', '', first],
  ['en-ca', 'US', '', ''],
  ['en-us', 'CA', '', first],
  ['en-us', 'ca', '', ''],
  ['en-us', '', 'amos', first],
  ['en-us', '', 'odile', second],
  ['en-us', 'US', 'odile', ''],
  ['en-ca', '', 'greta', ''],
])('in %s, from "%s", signed in as "%s": "%s"', async (language, country, member, message) => {
  store.dispatch(setLanguage(language));
  // An empty country clears the guest, or the country of the row before would still decide.
  store.dispatch(country ? updateGuestInformation({ country }) : clearGuestInformation());
  if (member) await signInAs(company, `${member}@guests.example`);
  const { result } = await renderHookAsync(useBanner, { wrapper: Providers });
  await waitFor(() => expect(result.current.isSettled).toBe(true));
  const shown = result.current;
  expect(shown.isVisible ? shown.bannerContent.message : '').toBe(message);
  expect(shown.isCardholder).toBe(member === 'odile');
});
