import { useMemberData } from '@/auth/member/useMemberData';
import { useCredentials } from '@/auth/useCredentials';
import { useDeviceCountry } from '@/services/places/useDeviceCountry';

interface Tagged {
  tags?: string[] | null;
}

/** "zor:region/north-america/us". */
const regionTag = /^zor:region\/[^/]+\/([^/]+)$/i;

export const parseRegionTagCountryCode = (tag: string): string | null =>
  regionTag.exec(tag)?.[1]?.toUpperCase() ?? null;

/** What is meant for the country, or for all. */
export const filterByCountry = <Item extends Tagged>(items: readonly Item[], country: string): Item[] =>
  items.filter(({ tags }) => {
    const countries = (tags ?? []).flatMap((tag) => parseRegionTagCountryCode(tag) ?? []);
    return countries.length === 0 || countries.includes(country);
  });

/** Members read what is meant for their country: that of their address, or else the one they are in. Guests read all. */
export function useContentByRegion<Item extends Tagged>(items: readonly Item[]) {
  const { isAuthenticated } = useCredentials();
  const { memberProfile, isLoading: isProfileLoading } = useMemberData();
  const { homeAddress, firstAddress } = memberProfile;
  const ownCountry = (homeAddress?.countryCode || firstAddress?.countryCode)?.toUpperCase();
  const { deviceCountry, isLocating } = useDeviceCountry(isAuthenticated && !isProfileLoading && !ownCountry);
  const country = ownCountry || deviceCountry;
  return {
    items: isAuthenticated && country ? filterByCountry(items, country) : items,
    isLoading: isAuthenticated && (isProfileLoading || isLocating),
  };
}
