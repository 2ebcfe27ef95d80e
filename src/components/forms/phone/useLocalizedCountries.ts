import { useEffect, useState } from 'react';

import { getLocaleRoot } from '@/content/localeCodes';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { CHINESE_REGIONS } from './countries';
import {
  englishCountries,
  getLocalizedCountries,
  loadLocalizedCountries,
  type LocalizedCountry,
} from './localizeCountries';

/** The countries of telephone numbers with their names in the app's language, in English until those have come. */
export function useLocalizedPhoneCountries(): readonly LocalizedCountry[] {
  const root = getLocaleRoot(useAppSelector(selectLanguage));
  const [latest, setLatest] = useState({ root, countries: getLocalizedCountries(root) });

  useEffect(() => {
    let isWanted = true;
    void loadLocalizedCountries(root).then((countries) => isWanted && setLatest({ root, countries }));
    return () => {
      isWanted = false;
    };
  }, [root]);

  return (latest.root === root && latest.countries) || englishCountries;
}

/** The same for those in which guests live. */
export const useLocalizedCountries = () =>
  useLocalizedPhoneCountries().filter(({ abbrev }) => !CHINESE_REGIONS.has(abbrev));
