import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useLiveRegion } from '@/navigation/useLiveRegion';

/** Nothing fits the filters. */
export function ActivityEmptyState() {
  const { t } = useLocale();
  const headline = t('activity.emptyState.headline');
  const body = t('activity.emptyState.body');
  return (
    <View {...useLiveRegion(headline, body)} style={styles.texts}>
      <ZANDText accessibilityRole="header" style={styles.headline}>
        {headline}
      </ZANDText>
      <ZANDText style={styles.body}>{body}</ZANDText>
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
