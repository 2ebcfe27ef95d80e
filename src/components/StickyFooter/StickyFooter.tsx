import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { PriceDisplayType } from '@/booking/rates/priceDisplay';
import { formColumn } from '@/components/FormScreen/formColumn';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';

import { CashPrice } from './CashPrice';
import { NoPrice } from './NoPrice';
import { PointsPrice } from './PointsPrice';

export interface StickyFooterProps {
  variant: 'defaultWithPrice' | 'defaultWithPoints' | 'unavailableProperty';
  /** Fills the right column. */
  actionButton: ReactNode;
  /** Of a night. Nothing and 0 show as dashes; beside points they mean that those suffice. */
  price?: number | null;
  /** Of a night, as the language writes it. */
  priceInPoints?: string;
  currencyCode?: string;
  priceDisplayType?: PriceDisplayType;
  totalForStay?: number | null;
  isRateLoading?: boolean;
  /** Offered where no room is left. */
  onPriceCalendarPress?: () => void;
  /** Given when the price couldn't be loaded. */
  onRetry?: () => void;
}

/** A bar at the lower edge of a screen: what a night costs, and the button that goes on. */
export function StickyFooter({ actionButton, isRateLoading = false, ...price }: StickyFooterProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { paddingBottom: bottom }]} testID={TEST_IDS.sticky_footer_container}>
      <LinearGradient colors={SHADE} style={styles.shade} />
      <View style={styles.content} testID={TEST_IDS.sticky_footer_content}>
        <View style={styles.left} testID={TEST_IDS.sticky_footer_left_column}>
          {isRateLoading ? <PriceLoader /> : <Price {...price} />}
        </View>
        <View style={styles.right} testID={TEST_IDS.sticky_footer_right_column}>
          {actionButton}
        </View>
      </View>
    </View>
  );
}

function Price({ variant, ...props }: Omit<StickyFooterProps, 'actionButton' | 'isRateLoading'>) {
  if (props.onRetry) return <NoPrice onRetry={props.onRetry} />;
  if (variant === 'defaultWithPrice') return <CashPrice {...props} />;
  if (variant === 'defaultWithPoints') return <PointsPrice {...props} />;
  return <NoPrice onPriceCalendarPress={props.onPriceCalendarPress} />;
}

function PriceLoader() {
  return (
    <View style={styles.loader} testID={TEST_IDS.sticky_footer_rate_loading}>
      <ZANDSkeleton height={14} width={40} />
      <ZANDSkeleton height={28} width={90} />
      <ZANDSkeleton height={14} width={70} />
    </View>
  );
}

const { color, shadows, spacing } = theme;
const SHADE = ['transparent', color.container.default.midtoneHovered] as const;

const styles = StyleSheet.create({
  footer: { ...shadows.navShadow, backgroundColor: color.background.default.lightest, width: '100%' },
  shade: { bottom: '100%', height: spacing.xs, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
  content: {
    ...formColumn,
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    justifyContent: 'space-between',
    minHeight: 100,
    padding: spacing.md,
  },
  left: { flexGrow: 1, flexShrink: 1 },
  // Gives way first when the row is too narrow for both.
  right: { flexBasis: 222, flexShrink: 10, justifyContent: 'center', minWidth: 170 },
  loader: { gap: spacing.xxs },
});
