import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BookIds } from '@/booking/criteria/BookIds';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import { swipedPage } from '@/platform/swipe/swipeStyles';

import { DatesField } from './DatesField';
import { PartyComposition } from './PartyComposition';
import { PointsRow } from './PointsRow';
import { SpecialRates } from './SpecialRates';

interface SearchFormProps {
  destinationField: ReactNode;
  /** The search belongs to a hotel whose rooms the guest was looking at. */
  isEditMode: boolean;
  /** Only dates and party of a booked stay: its special rate is chosen where the change begins. */
  isChangingStay?: boolean;
  isPointsSwitchDisabled?: boolean;
  isSubmitDisabled: boolean;
  onSubmit: () => void;
}

/** The hotel search as a column of fields, with the button that starts it always in reach. */
export function SearchForm({
  destinationField,
  isEditMode,
  isChangingStay = false,
  isPointsSwitchDisabled = false,
  isSubmitDisabled,
  onSubmit,
}: SearchFormProps) {
  const { t } = useLocale();
  return (
    <View style={styles.form}>
      <ScrollView contentContainerStyle={styles.fields} style={styles.scrolled}>
        {destinationField}
        <DatesField />
        <PartyComposition />
        {!isChangingStay && <SpecialRates />}
        {!isChangingStay && <PointsRow isDisabled={isPointsSwitchDisabled} />}
      </ScrollView>
      <View style={styles.footer}>
        <ZANDButton
          disabled={isSubmitDisabled}
          label={t(isEditMode ? 'book.roomsAndRates.update' : 'book.search.searchButtonLabel')}
          onPress={onSubmit}
          testID={BookIds.searchButton}
        />
      </View>
    </View>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  form: { backgroundColor: color.background.default.subtle, flex: 1 },
  scrolled: { flex: 1, ...swipedPage },
  fields: { ...formColumn, gap: spacing.sm, padding: spacing.md },
  footer: { ...formColumn, padding: spacing.md },
});
