/*
 * Puts the filter sections of the search results in a full-height bottom sheet. Each section reads
 * its own part of filters and writes its pending value there; the sheet itself holds no choices.
 * Apply calls the parent's onApply and then dismisses the sheet, Cancel only dismisses it, and
 * Clear all calls the parent and leaves the sheet open. Once the sheet has opened, the screen
 * reader is moved to its content.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type RefObject, useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { SearchResultProperty } from '@/booking/search/types';
import { formColumn } from '@/components/FormScreen/formColumn';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { EditSheetHeader } from '@/components/ZANDBottomSheet/EditSheetHeader';
import { ZANDBottomSheet } from '@/components/ZANDBottomSheet/ZANDBottomSheet';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import { moveScreenReaderTo } from '@/platform/screenReader/moveScreenReaderTo';

import type { ResultsFilters } from '../filters/useResultsFilters';
import { Amenities } from './Amenities';
import { Brands } from './Brands';
import { Distance } from './Distance';
import { GuestRating } from './GuestRating';
import { SortByFilter } from './SortByFilter';
import { ViewBy } from './ViewBy';

interface FilterBottomSheetProps {
  /**
   * Owned by the parent and shared with the sheet, which dismisses itself through it.
   */
  ref: RefObject<BottomSheetModal | null>;
  filters: ResultsFilters;
  /** The hotels over which the choices are counted. */
  properties: readonly SearchResultProperty[];
  /**
   * Only passed on to the distance section, as its choice until the guest makes one.
   */
  searchedRadius?: number;
  /**
   * Has to make the pending choices count; the sheet doesn't do so itself.
   */
  onApply: () => void;
  onClearAll: () => void;
}

/**
 * One snap point, so index 0 is the only open position. Kept outside the component so that the
 * sheet gets the same array on each render.
 */
const FULL_HEIGHT = ['100%'];
/**
 * The wait, in milliseconds, between the sheet reporting its open position and the screen reader
 * being moved.
 */
const OPENING_MS = 300;

/** Edits pending choices only. Cancel keeps them for the next time, Apply lets them count. */
export function FilterBottomSheet(props: FilterBottomSheetProps) {
  const { ref, filters, properties, searchedRadius, onApply, onClearAll } = props;
  const { t } = useLocale();
  const { top, bottom } = useSafeAreaInsets();
  // Wraps the sections and the footer, and is where the screen reader goes. The view is marked as
  // not collapsable because Android may otherwise drop a plain layout view, leaving nothing to
  // focus.
  const content = useRef<View>(null);
  const close = () => ref.current?.dismiss();
  // onApply isn't awaited: the sheet is dismissed in the same press. Meanwhile the button is
  // disabled for as long as filters.distance.isApplying is true, which keeps a second Apply from
  // starting on top of a distance still being applied.
  const apply = () => {
    onApply();
    close();
  };
  // Dismissing the keyboard blurs the price field, and the blur drops its local entry. Without it
  // the field would go on showing the typed text over the cleared value.
  const clearAll = () => {
    Keyboard.dismiss(); // a price that is still being typed goes too
    onClearAll();
  };
  // Runs from a timer, so the sheet may be gone by then and the ref empty; the check covers that.
  const focusContent = () => {
    if (content.current) moveScreenReaderTo(content.current);
  };

  return (
    <ZANDBottomSheet.Modal
      bottomSheetAccessibilityTitle={t('book.filter.title')}
      headerComponent={
        <EditSheetHeader
          cancel={{
            label: t('common.cancel'),
            onPress: close,
            testID: TEST_IDS.search_results_screen_filter_dismiss,
          }}
          clearAll={{ label: t('book.filter.clearAll'), onPress: clearAll }}
          title={t('book.filter.title')}
        />
      }
      hideBlurButton
      keyboardBehavior="extend"
      keyboardBlurBehavior="restore"
      onChange={(index) => index === 0 && setTimeout(focusContent, OPENING_MS)}
      ref={ref}
      snapPoints={FULL_HEIGHT}
      topInset={top}
    >
      <View collapsable={false} ref={content} style={styles.fill}>
        <BottomSheetScrollView
          contentContainerStyle={formColumn}
          keyboardShouldPersistTaps="handled"
          testID={TEST_IDS.search_results_screen_filter_scroll}
        >
          <SortByFilter filter={filters.sort} />
          <ViewBy filter={filters.viewBy} priceFilter={filters.price} />
          <GuestRating filter={filters.guestRating} properties={properties} />
          <Brands filter={filters.brands} properties={properties} />
          <Amenities filter={filters.amenities} properties={properties} />
          <Distance filter={filters.distance} searchedRadius={searchedRadius} />
        </BottomSheetScrollView>
        <View style={[styles.footer, { paddingBottom: theme.spacing.md + bottom }]}>
          <View style={styles.button}>
            <ZANDButton
              disabled={filters.distance.isApplying}
              label={t('book.filter.apply')}
              onPress={apply}
              testID={TEST_IDS.search_results_screen_filter_apply_button}
            />
          </View>
        </View>
      </View>
    </ZANDBottomSheet.Modal>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  footer: {
    borderTopColor: color.border.default.subtle,
    borderTopWidth: 1,
    paddingTop: spacing.md,
  },
  button: { ...formColumn, paddingHorizontal: spacing.lg },
});
