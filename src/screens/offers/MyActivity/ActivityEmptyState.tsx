import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

/** Nothing fits the filters. */
export function ActivityEmptyState() {
  const { t } = useLocale();
  return (
    <View accessibilityLiveRegion="polite" style={styles.texts}>
      <ZANDText accessibilityRole="header" style={styles.headline}>
        {t('activity.emptyState.headline')}
      </ZANDText>
      <ZANDText style={styles.body}>{t('activity.emptyState.body')}</ZANDText>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: spacing.md, paddingVertical: spacing['2xl'] },
  headline: {
    ...typography.text.display,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  body: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    maxWidth: 360,
    textAlign: 'center',
  },
});
