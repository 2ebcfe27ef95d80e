/*
 * Lays out the special rates with the Apply bar outside the scrolling part, where it stays in
 * reach. The hook holds the state, and the components below just receive it.
 */
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

import { ApplyBar } from './shared/ApplyBar';
import { SpecialRatesContent } from './shared/SpecialRatesContent';
import { useSpecialRatesScreen } from './useSpecialRatesScreen';

export function SpecialRatesScreen() {
  // `selectedRate` is taken out so that it isn't spread into the content; whatever else the hook
  // returns goes there as a prop.
  const { btnDisabled, handleApply, selectedRate: _, ...content } = useSpecialRatesScreen();
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <SpecialRatesContent {...content} />
      </ScrollView>
      <ApplyBar disabled={btnDisabled} onPress={handleApply} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 },
  content: { padding: theme.spacing.md },
});
