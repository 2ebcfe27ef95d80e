/*
 * Draws the special rates of the hotel search as a scrolling list of choices with the Apply button
 * in a footer below. State and actions come from useSpecialRatesScreen: the footer takes the
 * button's part, and the rest goes on to SpecialRatesContent.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { formColumn } from '@/components/FormScreen/formColumn';
import { FormFooter } from '@/components/FormScreen/FormFooter';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { SpecialRatesContent } from '@/screens/search/shared/rateChoice/SpecialRatesContent';
import { SpecialRatesIds } from '@/screens/search/shared/rateChoice/SpecialRatesIds';
import { useSpecialRatesScreen } from './useSpecialRatesScreen';

export function SpecialRatesScreen() {
  const { t } = useLocale();
  // Whatever isn't named here reaches SpecialRatesContent as a prop, also a field added to the
  // hook later. selectedRate is named only to keep it out.
  const { btnDisabled, handleApply, selectedRate: _, ...content } = useSpecialRatesScreen();
  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <SpecialRatesContent {...content} />
      </ScrollView>
      <FormFooter
        disabled={btnDisabled}
        label={t('book.specialRates.apply')}
        onPress={handleApply}
        testID={SpecialRatesIds.applyButton}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.subtle },
  content: { ...formColumn, padding: theme.spacing.md },
});
