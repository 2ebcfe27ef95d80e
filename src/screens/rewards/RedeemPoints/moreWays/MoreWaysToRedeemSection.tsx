/*
 * Lists partner deals under a title, one card each, in the order given. It keeps no state: the
 * sign-in flag and the press handler pass through to every card unchanged.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import type { RedeemDealItem } from '../content/useGetRedeemDealsContent';
import { RedeemPointsIds } from '../RedeemPointsIds';
import { MoreWaysToRedeemCard } from './MoreWaysToRedeemCard';

interface MoreWaysToRedeemSectionProps {
  title: string;
  /**
   * The ids must be unique, as they serve as React keys and end the cards' test IDs. An empty list
   * would leave the title standing alone, so the screen mounts the section only when there are
   * deals.
   */
  items: readonly RedeemDealItem[];
  isAuthenticated: boolean;
  onLearnMorePress: (deal: RedeemDealItem) => void;
}

/** What partners give for points. */
export const MoreWaysToRedeemSection = ({ title, items, ...cardProps }: MoreWaysToRedeemSectionProps) => (
  <View style={styles.section} testID={RedeemPointsIds.moreWaysToRedeemSection}>
    <ZANDText accessibilityRole="header" style={styles.title}>
      {title}
    </ZANDText>
    {items.map((item) => (
      <MoreWaysToRedeemCard
        {...cardProps}
        item={item}
        key={item.id}
        testID={`${RedeemPointsIds.moreWaysToRedeemSection}-card-${item.id}`}
      />
    ))}
  </View>
);

/**
 * These constants may stand below the component because it reads `styles` only when it renders,
 * after the module has loaded.
 */
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { ...formColumn, paddingHorizontal: spacing.base, paddingTop: spacing['2xl'] },
  title: {
    ...typography.text.display,
    color: color.foreground.default.primary,
    marginBottom: spacing.base,
  },
});
