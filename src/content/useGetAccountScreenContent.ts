import { useQuery } from '@tanstack/react-query';

import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import type { AccountContentItem } from './accountContent';
import { getAccountScreenContentQuery } from './contentQueries';

const noItems: AccountContentItem[] = [];

/** What editors write for the account's first page, for all regions. Nothing until something has come. */
export function useGetAccountScreenContent() {
  const { data, isLoading, error } = useQuery(getAccountScreenContentQuery(useAppSelector(selectLanguage)));
  return { items: data?.items ?? noItems, isLoading, error };
}

/** The fragment of that name, if it is of the kind that the caller can show. */
export function findFragmentById<Type extends AccountContentItem['type']>(
  items: readonly AccountContentItem[],
  id: string,
  type: Type,
) {
  const fragment = items.find((item) => item.id === id);
  return fragment?.type === type ? (fragment as Extract<AccountContentItem, { type: Type }>) : undefined;
}
