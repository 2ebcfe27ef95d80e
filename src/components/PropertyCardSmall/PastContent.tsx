import { Pressable, StyleSheet, View } from 'react-native';

import { Hushed } from '@/components/PropertyCard/Hushed';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { IconRow } from './IconRow';
import type { PastStay } from './types';

type PastContentProps = Omit<PastStay, 'variant'>;

export function PastContent({ propertyName, stayDates, onBookAgainPress, onFeedbackPress }: PastContentProps) {
  const { t } = useLocale();
  return (
    <View style={styles.content}>
      <Hushed style={{ gap: theme.spacing.sm }}>
        <ZANDText style={styles.name}>{propertyName}</ZANDText>
        <IconRow icon="calendar" style={styles.dates} text={stayDates} />
      </Hushed>
      <ZANDButton
        disableDoubleTap
        hitSlop={theme.spacing.sm}
        label={t('stays.past.bookAgain')}
        onPress={onBookAgainPress}
        variant="tertiary"
      />
      {onFeedbackPress ? (
        <Pressable
          accessibilityHint={t('stays.past.feedbackAccessibilityHint')}
          accessibilityLabel={t('stays.past.feedbackAccessibilityLabel')}
          accessibilityRole="button"
          hitSlop={theme.spacing.sm}
          onPress={onFeedbackPress}
          style={({ pressed }) => [styles.feedback, pressed && styles.pressed]}
        >
          <ZANDText style={styles.feedbackText}>{t('stays.past.feedback')}</ZANDText>
        </Pressable>
      ) : null}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing.sm, pointerEvents: 'box-none' },
  name: {
    ...typography.text.bodyStrong,
    color: color.foreground.brand.link,
  },
  dates: { lineHeight: typography.fontSizes.base },
  feedback: { alignSelf: 'center' },
  pressed: { opacity: 0.7 },
  feedbackText: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes.sm,
    lineHeight: typography.fontSizes.base,
  },
});
