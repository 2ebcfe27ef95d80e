import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { PropertyContentElement } from '@/content/fetchers/properties';
import { useLocale } from '@/content/useLocale';

export function OpeningHours({ hours }: { hours: NonNullable<PropertyContentElement['hours']> }) {
  const { t } = useLocale();
  return (
    <View style={styles.hours}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {t('book.propertyOverview.restaurantInformation.hours')}
      </ZANDText>
      {hours.map(({ days, time }, index) => (
        <View accessible key={index} style={styles.row}>
          <ZANDText style={styles.days}>{days}</ZANDText>
          <ZANDText style={styles.time}>{time}</ZANDText>
        </View>
      ))}
    </View>
  );
}

const { color, spacing, typography } = theme;
const entry = { fontSize: typography.fontSizes.sm, lineHeight: spacing.base } as const;

const styles = StyleSheet.create({
  hours: { gap: spacing.sm, paddingTop: spacing.base },
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  row: { flexDirection: 'row', gap: spacing['4xl'] },
  days: { ...entry, color: color.foreground.default.secondary, width: 120 },
  time: { ...entry, color: color.foreground.default.primary, flex: 1 },
});
