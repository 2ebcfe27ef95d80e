import { useEffect, useState } from 'react';

import { getLocaleRoot } from '@/content/localeCodes';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import {
  englishCountries,
  getLocalizedCountries,
  loadLocalizedCountries,
  type LocalizedCountry,
} from './localizeCountries';

/** The countries with their names in the app's language, in English until those have come. */
export function useLocalizedCountries(): readonly LocalizedCountry[] {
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
