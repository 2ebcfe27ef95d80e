import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { RateWithPlan } from '@/store/types/selection';

import { RoomsAndRatesIds } from '../../shared/RoomsAndRatesIds';
import { getRateKey } from '../row/rateLines';
import { getRateFigures } from './getRateFigures';
import { RatesItem, type RatesItemProps } from './RatesItem';

type PlanTest = (ratePlanCode: string) => boolean;

type SharedProps = Pick<
  RatesItemProps,
  | 'room'
  | 'roomName'
  | 'getRedemptionTypeRate'
  | 'priceDisplayType'
  | 'isAuthenticated'
  | 'isZandoroRewardsCorvia'
  | 'isCanadaCardholder'
  | 'disabled'
  | 'modifyStayConfirmationNumber'
  | 'stay'
>;

interface PointsCashRateGroupProps extends SharedProps {
  rates: readonly RateWithPlan[];
  isMemberRate: PlanTest;
  isCorviaRate?: PlanTest;
  isAppExclusiveRate?: PlanTest;
  onRatePress: (rate: RateWithPlan) => void;
}

const never: PlanTest = () => false;

/** A room's rates in points and money, together in one box. */
export function PointsCashRateGroup({
  rates,
  isMemberRate,
  isCorviaRate = never,
  isAppExclusiveRate = never,
  onRatePress,
  ...shared
}: PointsCashRateGroupProps) {
  const { t } = useLocale();
  if (rates.length === 0) return null;
  return (
    <View style={styles.group} testID={RoomsAndRatesIds.pointsCashRateGroup}>
      <ZANDText accessibilityRole="header" style={styles.title} testID={RoomsAndRatesIds.pointsCashRateGroupHeader}>
        {t('book.roomsAndRates.discountedNightsWithPointsCash')}
      </ZANDText>
      {rates.map((rate, index) => (
        <RatesItem
          {...shared}
          {...getRateFigures(rate)}
          isAppExclusiveRate={isAppExclusiveRate(rate.ratePlanCode)}
          isCorviaRate={isCorviaRate(rate.ratePlanCode)}
          isMemberRate={isMemberRate(rate.ratePlanCode)}
          key={getRateKey(rates, index)}
          onPress={onRatePress}
        />
      ))}
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  group: {
    backgroundColor: color.background.default.subtle,
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.md,
    borderWidth: 0.75,
    gap: spacing.sm,
    padding: spacing.sm,
  },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
    paddingHorizontal: spacing.xs,
    paddingTop: spacing.xs,
  },
});
