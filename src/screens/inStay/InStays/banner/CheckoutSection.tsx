/*
 * Stacks the check-out card and, where wanted, a link for asking for a later check-out below it.
 * It keeps no state and passes the caller's values and handlers straight on.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

import { InStayTestIds } from '../InStayTestIds';
import { CheckoutCard } from './CheckoutCard';

/** With the card and the link. */
export const CHECKOUT_SECTION_HEIGHT = 102;

export interface CheckoutSectionProps {
  checkoutTime: string;
  isCompleted: boolean;
  /**
   * When undefined, the card stays a plain text row without an arrow.
   */
  onCheckoutPress?: () => void;
  /**
   * Decides alone whether the link is drawn; isCompleted has no say in it.
   */
  showLateCheckout: boolean;
  onLateCheckoutPress: () => void;
}

/** The check-out, and whom to ask for an hour more. */
export function CheckoutSection(props: CheckoutSectionProps) {
  const { t } = useLocale();
  return (
    <View style={styles.section}>
      <CheckoutCard
        checkoutTime={props.checkoutTime}
        isCompleted={props.isCompleted}
        onPress={props.onCheckoutPress}
        testID={InStayTestIds.checkoutCard}
      />
      {props.showLateCheckout && (
        <ZANDTextLink
          label={t('stays.inStays.checkoutCard.requestLateCheckout')}
          onPress={props.onLateCheckoutPress}
          testID={InStayTestIds.lateCheckoutLink}
          textColor={theme.color.foreground.default.primaryInverted}
        />
      )}
    </View>
  );
}

/**
 * Centres the link, while the card still fills the width because its own style stretches it.
 */
const styles = StyleSheet.create({ section: { alignItems: 'center', gap: theme.spacing.xs } });
