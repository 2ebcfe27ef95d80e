/*
 * Shows grey shapes while the account page loads: a square-cornered block of full width, a second
 * block, then a column of cards with two bars in each. It takes no props and holds no state.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';

/**
 * Of one text bar; a card holds two.
 */
const HEIGHT = 17;
/**
 * One entry makes one card, and gives the width of its upper bar: the first card has a full bar,
 * the other four a quarter. The lower bar is 70% in each.
 */
const cards = ['100%', '25%', '25%', '25%', '25%'] as const;

/** Keeps the page's place while the member's data come. */
export const AccountLoadingSkeleton = () => (
  <ScrollView
    contentContainerStyle={styles.content}
    showsVerticalScrollIndicator={false}
    style={styles.screen}
    testID="account-loading-skeleton"
  >
    <ZANDSkeleton height={300} radius="square" width="100%" />
    <ZANDSkeleton height={200} width="100%" />
    {cards.map((width, index) => (
      // oxlint-disable-next-line react/no-array-index-key -- they never move
      <View key={index} style={styles.card}>
        <ZANDSkeleton height={HEIGHT} width={width} />
        <ZANDSkeleton height={HEIGHT} width="70%" />
      </View>
    ))}
  </ScrollView>
);

/**
 * Read by the styles below when the module loads, so it must stay above them.
 */
const { color, cornerRadius, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle },
  content: { gap: spacing.base },
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.sm,
    height: 100,
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
  },
});
