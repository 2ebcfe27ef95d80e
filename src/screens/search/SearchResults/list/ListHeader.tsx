/*
 * Draws what stands above the hotels: the number of results, then any notes passed as children,
 * then the banners.
 */
import { StyleSheet, View } from 'react-native';
import type { ReactNode } from 'react';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { BannersContainer } from '../banners/BannersContainer';

interface ListHeaderProps {
  count: number;
  /** What the guest should know of all hotels below. */
  children?: ReactNode;
}

/**
 * The count is taken as given and put into the translated text; without children the banners
 * follow it directly.
 */
export function ListHeader({ count, children }: ListHeaderProps) {
  const { t } = useLocale();
  return (
    <View style={styles.header}>
      <ZANDText style={styles.count}>{t('book.search.resultsCount', { count })}</ZANDText>
      {children}
      <BannersContainer />
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The gap alone sets the parts apart, so they need no margins of their own here.
 */
const styles = StyleSheet.create({
  header: { gap: spacing.sm, paddingBottom: spacing.sm },
  count: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md, textAlign: 'center' },
});
