import type { MemberProfile } from '@/auth/member/memberProfile';
import { useLocale } from '@/content/useLocale';
import type { SearchFiltersContent } from '@/content/types';
import { useGetSearchFilters } from '@/screens/search/shared/filters/useGetSearchFilters';

import { PreferenceItem } from '../PreferenceItem';
import { PreferenceSection } from '../PreferenceSection';
import { PreferencesIds } from '../PreferencesIds';
import { EditSearchResultPreferencesModal } from './EditSearchResultPreferencesModal';
import { useSearchResultPreferences } from './useSearchResultPreferences';

const TEXTS = 'preferences.searchResults';

/** What editors no longer list shows as its code. */
const nameOptions = (values: readonly string[], options: SearchFiltersContent['amenities'] = []): string =>
  values.map((value) => options.find((option) => option.value === value)?.name ?? value).join(', ');

/** The hotels that the member would like to see first. */
export function SearchResultPreferences({ member }: { member: MemberProfile }) {
  const { t } = useLocale();
  const { data: content } = useGetSearchFilters();
  const { saved, edit, sheet } = useSearchResultPreferences(member);
  const brands = saved.brand ? [saved.brand] : [];
  return (
    <>
      <PreferenceSection
        description={t(`${TEXTS}.description`)}
        onEdit={edit}
        testID={PreferencesIds.searchResultsPreferencesSection}
        title={t(`${TEXTS}.header`)}
      >
        <PreferenceItem
          label={t(`${TEXTS}.items.sortOrder.label`)}
          testID={PreferencesIds.sortOrderPreferenceItem}
          value={t(`${TEXTS}.edit.sortOrder.${saved.sortOrder}`)}
        />
        <PreferenceItem
          label={t(`${TEXTS}.items.amenitiesFilter.label`)}
          testID={PreferencesIds.amenitiesFilterPreferenceItem}
          value={nameOptions(saved.amenities, content?.amenities) || t(`${TEXTS}.items.amenitiesFilter.value`)}
        />
        <PreferenceItem
          label={t(`${TEXTS}.items.brandsFilter.label`)}
          testID={PreferencesIds.brandsFilterPreferenceItem}
          value={nameOptions(brands, content?.['hotel-brands']) || t(`${TEXTS}.items.brandsFilter.value`)}
        />
      </PreferenceSection>
      <EditSearchResultPreferencesModal {...sheet} content={content} />
    </>
  );
}
