import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useLiveRegion } from '@/navigation/useLiveRegion';

/** Lies over a film that doesn't play. */
export function FilmTrouble({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocale();
  const message = t('common.errorMessage');
  return (
    <View {...useLiveRegion(message)} style={styles.layer}>
      <ZANDText style={styles.words}>{message}</ZANDText>
      <ZANDButton fullWidth={false} label={t('common.retry')} onPress={onRetry} style={styles.button} />
    </View>
  );
}

const { color, global, spacing, typography } = theme;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: global.black['100%'],
    gap: spacing.lg,
    justifyContent: 'center',
    padding: spacing.xl,
  },
  words: { color: color.foreground.default.primaryInverted, fontSize: typography.fontSizes.lg, textAlign: 'center' },
  button: { paddingHorizontal: spacing['2xl'] },
});
