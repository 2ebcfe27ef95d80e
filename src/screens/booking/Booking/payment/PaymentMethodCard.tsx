import { Pressable, StyleSheet, View } from 'react-native';

import { cardList } from '@/booking/payment/cardList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import type { PaymentMethodDisplay } from '@/store/types/guest';

interface PaymentMethodCardProps extends Pick<
  PaymentMethodDisplay,
  'lastDigits' | 'cardTypeAsset' | 'directBillAccountNumber'
> {
  paymentMethodType?: PaymentMethodDisplay['paymentMethodType'];
  onPress: () => void;
}

/** How the booking is paid, and the way to pay otherwise. */
export function PaymentMethodCard({
  onPress,
  lastDigits,
  cardTypeAsset = '',
  paymentMethodType = 'creditCard',
  directBillAccountNumber,
}: PaymentMethodCardProps) {
  const { t } = useLocale();
  const isDirectBill = paymentMethodType === 'zandoroDirect' && Boolean(directBillAccountNumber);
  const isChosen = isDirectBill || Boolean(lastDigits);
  return (
    <View style={styles.column} testID={BookingIds.paymentMethodCard}>
      <Pressable accessibilityRole="button" onPress={onPress} style={[styles.row, isChosen && styles.chosen]}>
        {isChosen ? (
          <>
            {!isDirectBill && (
              <ZANDImage contentFit="contain" source={cardList[cardTypeAsset]} style={styles.picture} />
            )}
            <View style={styles.texts}>
              <ZANDText style={styles.label}>
                {t(isDirectBill ? 'paymentMethod.zandoroDirectTitle' : 'paymentMethod.paymentTitle')}
              </ZANDText>
              <ZANDText style={styles.text}>
                {isDirectBill ? directBillAccountNumber : t('paymentMethod.lastDigits', { lastDigits })}
              </ZANDText>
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
      <ZANDText style={styles.note}>{t('paymentMethod.paymentMethods')}</ZANDText>
    </View>
  );
}

export function PaymentMethodCardSkeleton() {
  return (
    <View style={styles.column} testID={BookingIds.paymentMethodCardSkeleton}>
      <ZANDSkeleton height={48} radius={cornerRadius.md} show width="100%" />
    </View>
  );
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
