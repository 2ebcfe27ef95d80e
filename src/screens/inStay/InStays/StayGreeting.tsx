/*
 * Centers a spinner and adds two translated lines below it as soon as there is a first name. An
 * undefined name and an empty one are treated alike and leave the spinner alone, so no greeting
 * appears with a gap in place of the name.
 */
import { StyleSheet, View } from 'react-native';

import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

/** Stands in while the stays load. Nothing is promised to a guest whose stay isn't known. */
export function StayGreeting({ firstName }: { firstName?: string }) {
  const { t } = useLocale();
  return (
    <View style={styles.column}>
      <LoadingSpinner style={styles.spinner} variant="dark" />
      {firstName ? (
        <>
          <ZANDText style={styles.greeting}>{t('stays.inStays.loadingGreeting', { firstName })}</ZANDText>
          <ZANDText style={styles.text}>{t('stays.inStays.loadingSubtext')}</ZANDText>
        </>
      ) : null}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The order around the spreads matters: in greeting the color comes after the typography and
 * overrides one set there, while in text the typography comes last and would win.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', flex: 1, gap: spacing.sm, justifyContent: 'center', padding: spacing.xl },
  spinner: { height: 72, marginBottom: spacing.base, width: 72 },
  greeting: {
    ...typography.text.display,
    color: color.foreground.default.primaryInverted,
    textAlign: 'center',
  },
  text: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.body,
    textAlign: 'center',
  },
});
