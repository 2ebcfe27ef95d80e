import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { FurnishingsIds } from './FurnishingsIds';

interface FurnishedItemProps {
  title: string;
  description: string;
  index: number;
}

/** A screen reader reads a suite as one. */
export function FurnishedItem({ title, description, index }: FurnishedItemProps) {
  const { t } = useLocale();
  return (
    <View
      accessibilityLabel={t('book.propertyOverview.furnishings.itemAccessibilityLabel', { title, description })}
      accessible
      role="listitem"
      style={[styles.item, index > 0 && styles.line]}
      testID={FurnishingsIds.itemContainer(index)}
    >
      <ZANDText style={styles.title} testID={FurnishingsIds.itemTitle(index)}>
        {title}
      </ZANDText>
      <ZANDText style={styles.description} testID={FurnishingsIds.itemDescription(index)}>
        {description}
      </ZANDText>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  item: { gap: spacing.sm, marginHorizontal: spacing.base, paddingVertical: spacing.lg },
  line: { borderColor: color.border.default.subtle, borderTopWidth: 1 },
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  description: { color: color.foreground.default.secondary, ...typography.text.body },
});
