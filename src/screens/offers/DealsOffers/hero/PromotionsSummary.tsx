import { useGetMemberPromotions } from '@/auth/member/useGetMemberPromotions';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { type Translate, useLocale } from '@/content/useLocale';
import { useIsOnline } from '@/store/useIsOnline';

import { styles } from './styles';

const TEXTS = 'dealsOffers.authenticated';

function summarise(count: number, days: number | null, t: Translate): string {
  if (count === 0) return t(`${TEXTS}.noOffers`);
  const registered = t(`${TEXTS}.${count === 1 ? 'registeredSingular' : 'registeredPlural'}`, { count: String(count) });
  if (days === null) return registered;
  const expiry = t(`${TEXTS}.${days === 1 ? 'expirySingular' : 'expiryPlural'}`, { days: String(days) });
  return `${registered}\n${expiry}`;
}

/** How many offers the member has registered for, and when the first of them ends. */
export function PromotionsSummary() {
  const { t } = useLocale();
  const isOnline = useIsOnline();
  const { summary, isKnown, isFetching, isError, refetch } = useGetMemberPromotions();
  if (isKnown) {
    return <ZANDText style={styles.text}>{summarise(summary.registeredCount, summary.soonestExpiryDays, t)}</ZANDText>;
  }
  if (isFetching || (isOnline && !isError)) return <LoadingSpinner variant="dark" />;
  return (
    <>
      <ZANDText style={styles.text}>{t('common.errorMessage')}</ZANDText>
      <ZANDButton
        fullWidth={false}
        label={t('common.retry')}
        onPress={() => void refetch()}
        style={styles.button}
        variant="secondary"
      />
    </>
  );
}
