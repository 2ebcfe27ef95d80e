import { createSearchResultPreferencesApplyEvent } from '@/analytics/events/preferencesEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import type { MemberProfile } from '@/auth/member/memberProfile';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  selectSelectedAmenities,
  selectSortOrder,
  setSelectedAmenities,
  setSortOrder,
} from '@/store/slices/searchPreferencesSlice';

import { buildPreferenceRows, readPreference } from '../preferenceRows';
import { useSheetChoices } from '../useSheetChoices';
import { useUpdateMemberPreferences } from '../useUpdateMemberPreferences';

export interface SearchWishes {
  sortOrder: string;
  amenities: readonly string[];
  /** The company keeps one; "" for none. */
  brand: string;
}

/** The brand belongs to the member, the rest to this device. */
export function useSearchResultPreferences({ preferences }: MemberProfile) {
  const dispatch = useAppDispatch();
  const saved: SearchWishes = {
    sortOrder: useAppSelector(selectSortOrder),
    amenities: useAppSelector(selectSelectedAmenities),
    brand: readPreference(preferences, 'BRAND_PREF_TYPE'),
  };
  const { edit, ...sheet } = useSheetChoices(saved);
  const { updateMemberPreferences } = useUpdateMemberPreferences();

  const apply = async () => {
    const { sortOrder, amenities, brand } = sheet.choices;
    if (sheet.changes.brand !== undefined) {
      await updateMemberPreferences({
        getChanges: (record) => ({
          preferences: buildPreferenceRows(record.preferences, { BRAND_PREF_TYPE: brand }),
        }),
      });
    }
    dispatch(setSortOrder(sortOrder));
    dispatch(setSelectedAmenities([...amenities]));
    dispatchEvent(
      createSearchResultPreferencesApplyEvent({
        searchResultPreferences: sortOrder,
        amenities: amenities.join(','),
        brands: brand,
      }),
    );
  };
  return { saved, edit, sheet: { ...sheet, onApply: apply } };
}
