/*
 * Lays out the search form, with its state and handlers coming from useSearchWidgetScreen. The
 * destination is the one part that this component chooses itself: a field that opens the
 * destination search, or fixed text while a booked stay is being changed.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BookIds } from '@/booking/criteria/BookIds';
import { theme } from '@/components/theme/theme';
import { DestinationField } from '@/screens/search/shared/searchForm/DestinationField';
import { SearchForm } from '@/screens/search/shared/searchForm/SearchForm';

import { FieldEnd } from './FieldEnd';
import { useSearchWidgetScreen } from './useSearchWidgetScreen';

/** The hotel search above the tabs: for the hotel whose rooms the guest looks at, or from a link. */
export function SearchWidgetScreen() {
  // Keeps the end of the form clear of the system's area at the lower edge of the screen.
  const { bottom } = useSafeAreaInsets();
  // Submitting is blocked both while the search isn't allowed and while one is under way, so a
  // second press can't send it twice.
  const widget = useSearchWidgetScreen();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]} testID={BookIds.searchWidgetContainer}>
      <SearchForm
        destinationField={
          widget.isChangingStay ? (
            <DestinationField value={widget.description} />
          ) : (
            <DestinationField
              onPress={widget.navigateToSearchFocus}
              value={widget.description}
              valueSuffix={<FieldEnd />}
            />
          )
        }
        isChangingStay={widget.isChangingStay}
        isEditMode={widget.isEditMode}
        isPointsSwitchDisabled={widget.isBookWithPointsDisabled}
        isSubmitDisabled={widget.isSearchDisabled || widget.isSubmitting}
        onSubmit={widget.handlePrimaryActionPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 },
});
