/*
 * Maps a results view that has nothing to list to texts and at most one remedy, then hands them to
 * the empty screen. The tables hold translation keys, which are translated only on render. Editing
 * the search goes back and is offered in each case; the remedies themselves are run by the
 * caller's functions.
 */
import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { useLocale } from '@/content/useLocale';

import type { ResultsView } from '../resultsView';
import { EmptySearchResults } from './EmptySearchResults';

type Remedy = 'retrySearch' | 'retryPrices' | 'clearFilters';

interface Trouble {
  title: string;
  description: string;
  remedy?: Remedy;
}

/**
 * The Record type demands an entry for each view except the two left out, so a new member of
 * ResultsView won't compile until its trouble is described here.
 */
const troubles: Readonly<Record<Exclude<ResultsView, 'loading' | 'results'>, Trouble>> = {
  noNetwork: {
    title: 'book.search.emptyScreen.noNetworkTitle',
    description: 'book.search.emptyScreen.noNetworkDescription',
    remedy: 'retrySearch',
  },
  searchFailed: {
    title: 'book.search.emptyScreen.errorTitle',
    description: 'book.search.emptyScreen.errorDescription',
    remedy: 'retrySearch',
  },
  noHotels: {
    title: 'book.search.emptyScreen.noResultsTitle',
    description: 'book.search.emptyScreen.noResultsDescription',
  },
  pricesFailed: {
    title: 'book.search.pricesNotLoaded',
    description: 'book.search.emptyScreen.pricesFailedDescription',
    remedy: 'retryPrices',
  },
  noPointsRooms: {
    title: 'book.search.emptyScreen.noPointsTitle',
    description: 'book.search.emptyScreen.noPointsDescription',
  },
  filteredOut: {
    title: 'book.search.emptyScreen.noResultsTitle',
    description: 'book.search.emptyScreen.filteredOutDescription',
    remedy: 'clearFilters',
  },
};

/**
 * Both retries read the same to the guest but call different functions, so the remedy and not the
 * label must pick the handler.
 */
const remedyLabels: Readonly<Record<Remedy, string>> = {
  retrySearch: 'common.retry',
  retryPrices: 'common.retry',
  clearFilters: 'book.filter.clearAll',
};

interface ResultsTroubleProps {
  view: keyof typeof troubles;
  remedies: Readonly<Record<Remedy, () => void>>;
}

export function ResultsTrouble({ view, remedies }: ResultsTroubleProps) {
  const { t } = useLocale();
  const goBack = useGoBack();
  const { title, description, remedy } = troubles[view];
  // For pricesFailed the remedy is retryPrices, giving the label common.retry and
  // remedies.retryPrices; for noHotels it is undefined, so only the edit button's props carry an
  // action.
  return (
    <EmptySearchResults
      buttonLabel={t('book.search.emptyScreen.editSearch')}
      description={t(description)}
      onEditSearch={goBack}
      remedy={remedy && { label: t(remedyLabels[remedy]), onPress: remedies[remedy] }}
      title={t(title)}
    />
  );
}
