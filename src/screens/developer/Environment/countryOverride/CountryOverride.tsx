/*
 * Shows the country code held in the store and lets a tester replace it with one from a fixed
 * list, or with null for the default. Chips and text both derive from the store, so there is no
 * local state to keep in step.
 */
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCountryCode, setGeoLocation } from '@/store/slices/appSlice';

import { DebugChips } from '../parts/DebugChips';
import { DebugSection } from '../parts/DebugSection';
import { DebugLabel, DebugText } from '../parts/DebugTexts';

interface CountryOverrideOption {
  name: string;
  code: string;
}

/**
 * The code is compared with the store's value as it stands, so it must be in the same upper case.
 * Only the test ids lower it: 'GB' becomes 'country-override-gb'.
 */
const COUNTRY_OVERRIDE_OPTIONS: readonly CountryOverrideOption[] = [
  { name: 'United States', code: 'US' },
  { name: 'Great Britain', code: 'GB' },
  { name: 'Ireland', code: 'IE' },
  { name: 'Canada', code: 'CA' },
  { name: 'South Korea', code: 'KR' },
];

/** Lets the company's services believe that the device is in another country, until the app asks anew where it is. */
export function CountryOverride() {
  const dispatch = useAppDispatch();
  // Null marks the default. A code outside the list, such as 'FR', is shown as text but leaves
  // every chip unchosen.
  const current = useAppSelector(selectCountryCode);
  // Returns the press handler instead of dispatching at once, since it is called during render.
  // The region is set to null so that none from the former place is sent along with the new
  // country.
  const choose = (countryCode: string | null) => () => dispatch(setGeoLocation({ countryCode, regionCode: null }));
  return (
    <DebugSection testID="country-override-debug-panel" title="🌍 Country Override (QA)">
      <DebugText>Overrides the Akamai geo-location for this session. Resets on app restart.</DebugText>
      <DebugLabel>Active Country</DebugLabel>
      <DebugText testID="country-override-active-value">{current ?? 'Default (Akamai)'}</DebugText>
      <DebugChips
        choices={[
          {
            label: 'Default',
            isChosen: current === null,
            color: 'lightGrey',
            choose: choose(null),
            testID: 'country-override-none',
          },
          ...COUNTRY_OVERRIDE_OPTIONS.map(({ name, code }) => ({
            label: code,
            name,
            isChosen: current === code,
            color: 'green' as const,
            choose: choose(code),
            testID: `country-override-${code.toLowerCase()}`,
          })),
        ]}
        label="Active Country"
      />
    </DebugSection>
  );
}
