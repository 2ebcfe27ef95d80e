/*
 * Shows one notice about the prices or rooms of the hotels. The kind selects a message together
 * with its action: the two failures retry through the handlers passed in, fullyBooked goes back to
 * the search, and rateMissing leads to the choice of special rates.
 */
import { useNavigation } from '@react-navigation/native';

import { useSearchChoices } from '@/booking/criteria/useSearchCriteria';
import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { SearchNotice } from '@/screens/search/shared/notice/SearchNotice';
import { useSpecialRateLabel } from '@/screens/search/shared/rateChoice/useSpecialRateLabel';

import type { ResultsNoticeKind } from './resultsView';

interface ResultsNoticeProps {
  kind: ResultsNoticeKind;
  retryPrices: () => void;
  retrySearch: () => void;
}

/** Tells apart why hotels have no price, or another than the guest expects. */
export function ResultsNotice({ kind, retryPrices, retrySearch }: ResultsNoticeProps) {
  const { t } = useLocale();
  const goBack = useGoBack();
  const navigation = useNavigation();
  // Needed for the rateMissing message alone, but as a hook it must run whatever the kind.
  const rate = useSpecialRateLabel(useSearchChoices());
  const retryLabel = t('common.retry');
  // Built anew at each render, with the kind as key, so a new ResultsNoticeKind needs an entry
  // here before the lookup below compiles.
  const notices = {
    pricesFailed: { message: t('book.search.pricesNotLoaded'), action: { label: retryLabel, onPress: retryPrices } },
    refreshFailed: { message: t('book.search.refreshFailed'), action: { label: retryLabel, onPress: retrySearch } },
    fullyBooked: {
      message: t('book.search.fullyBooked'),
      action: { label: t('book.search.emptyScreen.editSearch'), onPress: goBack },
    },
    rateMissing: {
      message: t('book.search.rateMissing', { rate }),
      action: { label: t('book.specialRates.title'), onPress: () => navigation.navigate(Screens.SpecialRates) },
    },
  };
  return <SearchNotice {...notices[kind]} />;
}
