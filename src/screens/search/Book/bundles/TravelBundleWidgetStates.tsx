import { StyleSheet, View } from 'react-native';

import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useLiveRegion } from '@/navigation/useLiveRegion';

import { BookScreenTabsIds } from './BookScreenTabsIds';

export const TravelBundleWidgetLoadingState = () => (
  <View style={styles.overlay} testID={BookScreenTabsIds.loading}>
    <LoadingSpinner variant="light" />
  </View>
);

export function TravelBundleWidgetErrorState({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocale();
  const message = t('common.errorOccurred');
  return (
    <View style={styles.overlay} testID={BookScreenTabsIds.error}>
      <ZANDText accessibilityRole="alert" {...useLiveRegion(message)} style={styles.message}>
        {message}
      </ZANDText>
      <ZANDButton fullWidth={false} label={t('common.retry')} onPress={onRetry} variant="secondary" />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  /** Hides the page beneath while it can't be used. */
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    gap: spacing.base,
    justifyContent: 'center',
    padding: spacing.xl,
  },
  message: { color: color.foreground.default.primary, fontSize: typography.fontSizes.base, textAlign: 'center' },
});
