import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { StaysIds } from '../StaysIds';

/** All written for the guest; empty for what isn't known. */
interface StayDetailsRoomDetailsProps {
  /** May have several lines. */
  roomDescription: string;
  rateDescription: string;
  roomRate: string;
  estimatedFees: string;
  totalForStay: string;
}

const TEXTS = 'stays.inStays.stayDetails';

/** Which room it was, and what it came to. */
export function StayDetailsRoomDetails({ roomDescription, rateDescription, ...amounts }: StayDetailsRoomDetailsProps) {
  const { t } = useLocale();
  return (
    <View style={styles.card} testID={StaysIds.stayDetailsRoomRateSection}>
      <ZANDText accessibilityRole="header" style={[styles.text, styles.title]}>
        {t(`${TEXTS}.roomsAndRatesDetails`)}
      </ZANDText>
      {roomDescription ? <ZANDText style={styles.text}>{roomDescription}</ZANDText> : null}
      {rateDescription ? <Row label={rateDescription} value={amounts.roomRate} /> : null}
      <Row label={t(`${TEXTS}.estimatedFees`)} value={amounts.estimatedFees} />
      <ZANDDivider color={color.border.default.subtleInverted} height={StyleSheet.hairlineWidth} />
      <Row isStrong label={t(`${TEXTS}.totalForStay`)} value={amounts.totalForStay} />
    </View>
  );
}

interface RowProps {
  label: string;
  value: string;
  isStrong?: boolean;
}

const Row = ({ label, value, isStrong }: RowProps) => (
  <View accessible style={styles.row}>
    <ZANDText style={[styles.text, styles.label, isStrong && styles.strong]}>{label}</ZANDText>
    <ZANDText style={[styles.text, styles.strong]}>{value}</ZANDText>
  </View>
);

const { color, cornerRadius, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    ...shadows.sm,
    backgroundColor: color.container.brand.primary,
    borderRadius: cornerRadius.md,
    gap: spacing.md,
    marginHorizontal: spacing.base,
    marginTop: spacing.base,
    padding: spacing.base,
  },
  text: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.body,
  },
  title: { ...typography.fonts.light.normal, fontSize: typography.fontSizes.xxl, lineHeight: 28 },
  row: { flexDirection: 'row', gap: spacing.base, justifyContent: 'space-between' },
  label: { flex: 1 },
  strong: typography.fonts.semiBold.normal,
});
