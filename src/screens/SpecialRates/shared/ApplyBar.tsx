/*
 * Draws the Apply button in a bar that keeps clear of the device's bottom inset. Whether it can be
 * pressed, and what a press does, is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

import { SpecialRatesIds } from './SpecialRatesIds';

/** Stays at the bottom while the rates scroll. */
export function ApplyBar({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const { t } = useLocale();
  // `paddingBottom` replaces the general padding on that side, so the usual spacing is added to
  // the inset again.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + theme.spacing.md }]}>
      <ZANDButton
        disabled={disabled}
        label={t('book.specialRates.apply')}
        onPress={onPress}
        testID={SpecialRatesIds.applyButton}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...theme.shadows.applyButton,
    backgroundColor: theme.color.background.default.lightest,
    padding: theme.spacing.md,
  },
});
