import { ScrollView, StyleSheet } from 'react-native';

import { useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import { useCredentials } from '@/auth/useCredentials';
import { theme } from '@/components/theme/theme';

import { RecentSearches } from './RecentSearches';
import type { SelectDestination } from './types';
import { WishList } from './WishList';

/** Where the member has searched before, and the hotels of the wishlist. */
export function OwnPlaces({ onSelectDestination }: { onSelectDestination: SelectDestination }) {
  const { user } = useCredentials();
  const { data } = useGetMemberPreferences();
  if (!user || !data) return null;
  return (
    <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <RecentSearches searches={data.RecentSearches ?? []} />
      <WishList onSelectDestination={onSelectDestination} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 3 * theme.spacing.lg } });
