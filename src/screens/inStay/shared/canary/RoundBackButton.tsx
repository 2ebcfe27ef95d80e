/*
 * Draws a round chevron button that floats at the top left of a view and closes the screen it lies
 * on. The press goes to the handler from useCloseView, which goes back only while the screen has
 * focus and something lies behind it, so a second tap during the closing does nothing.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { useCloseView } from './useCloseView';

/** Lies over a view that has no way out of its own. */
export function RoundBackButton({ testID }: { testID?: string }) {
  const { t } = useLocale();
  // The button is placed absolutely, so the inset has to be added by hand to keep it below the
  // status bar.
  const { top } = useSafeAreaInsets();
  return (
    <Pressable
      accessibilityLabel={t('accessibility.goBack')}
      accessibilityRole="button"
      hitSlop={4}
      onPress={useCloseView()}
      style={[styles.button, { top: top + theme.spacing.sm }]}
      testID={testID}
    >
      <ZANDIcons height={24} icon="chevronLeft" stroke={theme.color.foreground.default.primary} width={24} />
    </Pressable>
  );
}

/**
 * A radius of 20 is half the side of 40, which makes the square a circle.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: '#ffffffe6',
    borderRadius: 20,
    height: 40,
    justifyContent: 'center',
    left: theme.spacing.base,
    position: 'absolute',
    width: 40,
    zIndex: 1,
  },
});
