/*
 * Shows a message in place of the hotel list when a view has no hotels to offer. The view picks an
 * entry of translation keys, and the entry may name a remedy, whose label and handler are then
 * looked up by the same name. Editing the search is offered as a way out in each case. A lost
 * connection takes its own component instead of an entry.
 */
import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { NoConnection } from '@/components/NoConnection/NoConnection';
import { TroubleMessage } from '@/components/NoConnection/TroubleMessage';
import { useLocale } from '@/content/useLocale';

import { TEST_IDS } from '@/components/testIds';

import type { ResultsView } from './resultsView';

type Remedy = 'retrySearch' | 'retryPrices' | 'clearFilters';

interface Trouble {
  title: string;
  description: string;
  remedy?: Remedy;
}

/**
 * The key type leaves out the views handled elsewhere, so adding a view to ResultsView without
 * giving it words here fails to compile. Entries without a remedy, such as noHotels, leave the
 * guest just the way back to the search.
 */
const troubles: Readonly<Record<Exclude<ResultsView, 'loading' | 'results' | 'noNetwork'>, Trouble>> = {
  searchFailed: {
    title: 'book.search.emptyScreen.errorTitle',
    description: 'book.search.emptyScreen.errorDescription',
    remedy: 'retrySearch',
  },
  noHotels: {
    title: 'book.search.emptyScreen.noResultsTitle',
    description: 'book.search.emptyScreen.noResultsDescription',
  },
  noneNear: {
    title: 'book.search.emptyScreen.noResultsTitle',
    description: 'book.search.emptyScreen.noResultsDescription',
    remedy: 'clearFilters',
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

const remedyLabels: Readonly<Record<Remedy, string>> = {
  retrySearch: 'common.retry',
  retryPrices: 'common.retry',
  clearFilters: 'book.filter.clearAll',
};

interface EmptySearchResultsProps {
  view: Exclude<ResultsView, 'loading' | 'results'>;
  remedies: Readonly<Record<Remedy, () => void>>;
}

/** Takes the place of the hotels when there are none to show: says why, and leads on. */
export function EmptySearchResults({ view, remedies }: EmptySearchResultsProps) {
  const { t } = useLocale();
  // useGoBack is a hook, so it has to run before the early return below; otherwise the order of
  // hooks would change when the view does.
  const editSearch = { label: t('book.search.emptyScreen.editSearch'), onPress: useGoBack() };
  const testID = TEST_IDS.search_results_screen_empty_screen;
  // Returning here also narrows the type of view, which makes the lookup in troubles valid.
  if (view === 'noNetwork') return <NoConnection onRetry={remedies.retrySearch} testID={testID} wayOut={editSearch} />;
  const { title, description, remedy } = troubles[view];
  return (
    <TroubleMessage
      description={t(description)}
      remedy={remedy && { label: t(remedyLabels[remedy]), onPress: remedies[remedy] }}
      testID={testID}
      title={t(title)}
      wayOut={editSearch}
    />
  );
}
