import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useGetZrCorviaSubscriptionAmount } from '@/content/deals/useGetZrCorviaSubscriptionAmount';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { useLocale } from '@/content/useLocale';

import { ConfirmationIds } from '../ConfirmationIds';
import { styles } from './styles';

interface ConfirmationCardProps {
  isCorvia: boolean;
  testID?: string;
}

/** What has been paid for the subscription, and the way to its perks. */
export function ConfirmationCard({ isCorvia, testID = ConfirmationIds.corviaCard }: ConfirmationCardProps) {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  // The subscription is charged in dollars, wherever the hotel is.
  const price = formatBookingCurrency(useGetZrCorviaSubscriptionAmount(), 'USD');
  const key = `book.search.confirmation.corviaCard.${isCorvia ? 'corvia' : 'nonCorvia'}.body`;
  const body = t(key, { price });
  return (
    <>
      {price && body && body !== key ? <ZANDText style={[styles.text, styles.centered]}>{body}</ZANDText> : null}
      <ZANDButton
        label={t('book.search.confirmation.corviaCard.learnMoreLabel')}
        onPress={() => openLink(t('book.search.confirmation.corviaCard.learnMoreUrl'))}
        testID={`${testID}-learn-more`}
      />
    </>
  );
}
