import { Pressable, StyleSheet, View } from 'react-native';

import { cardList } from '@/booking/payment/cardList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { type Translate, useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import type { PaymentMethodDisplay } from '@/store/types/guest';

interface PaymentMethodCardProps extends Partial<PaymentMethodDisplay> {
  onPress: () => void;
}

/** What the row tells of each way to pay; nothing while that lacks its card or number. */
const descriptions = {
  creditCard: ({ lastDigits, cardTypeAsset = '' }, t) =>
    lastDigits && {
      picture: cardList[cardTypeAsset],
      title: t('paymentMethod.paymentTitle'),
      text: t('paymentMethod.lastDigits', { lastDigits }),
    },
  zandoroDirect: ({ directBillAccountNumber }, t) =>
    directBillAccountNumber && {
      picture: undefined,
      title: t('paymentMethod.zandoroDirectTitle'),
      text: directBillAccountNumber,
    },
} satisfies Record<
  PaymentMethodDisplay['paymentMethodType'],
  (method: Partial<PaymentMethodDisplay>, t: Translate) => unknown
>;

/** How the booking is paid, and the way to pay otherwise. */
export function PaymentMethodCard({ onPress, paymentMethodType = 'creditCard', ...method }: PaymentMethodCardProps) {
  const { t } = useLocale();
  const chosen = descriptions[paymentMethodType](method, t);
  return (
    <View style={styles.column} testID={BookingIds.paymentMethodCard}>
      <Pressable accessibilityRole="button" onPress={onPress} style={[styles.row, chosen && styles.chosen]}>
        {chosen ? (
          <>
            {chosen.picture && <ZANDImage contentFit="contain" source={chosen.picture} style={styles.picture} />}
            <View style={styles.texts}>
              <ZANDText style={styles.label}>{chosen.title}</ZANDText>
              <ZANDText style={styles.text}>{chosen.text}</ZANDText>
            </View>
            <ZANDText style={styles.change}>{t('paymentMethod.changePaymentMethod')}</ZANDText>
          </>
        ) : (
          <>
            <ZANDIcons height={24} icon="soloCard" width={24} />
            <ZANDText style={styles.text}>{t('paymentMethod.paymentTitle')}</ZANDText>
          </>
        )}
      </Pressable>
      <Note />
    </View>
  );
}

/** As high as a member's own card, so that the terms below stay under the finger when that is found. */
export const PaymentMethodCardSkeleton = () => (
  <View style={styles.column} testID={BookingIds.paymentMethodCardSkeleton}>
    <ZANDSkeleton height={60} radius={cornerRadius.md} show width="100%" />
    <Note />
  </View>
);

function Note() {
  const { t } = useLocale();
  return <ZANDText style={styles.note}>{t('paymentMethod.paymentMethods')}</ZANDText>;
}

const { cornerRadius, color, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: spacing.sm },
  row: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.md,
    minHeight: 48,
    padding: spacing.md,
  },
  chosen: { justifyContent: 'space-between' },
  picture: { height: 24, width: 24 },
  texts: { flex: 1 },
  label: { ...typography.fonts.bold.normal, fontSize: typography.fontSizes.base },
  text: { flexShrink: 1, fontSize: typography.fontSizes.base },
  change: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.link,
    flexShrink: 0,
    fontSize: typography.fontSizes.md,
  },
  note: { color: color.foreground.default.secondary, ...typography.text.note },
});
