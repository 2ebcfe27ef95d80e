/*
 * Chooses between the sign-in invitation and a member's own wishlist, then between loading,
 * failure, an empty list and the cards. Data and handlers come from `useWishlistScreen` and are
 * passed on whole to the list.
 */
import { StyleSheet, View } from 'react-native';

import { useCredentials } from '@/auth/useCredentials';
import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';
import { ListViewLoader } from '@/components/PropertyCard/ListViewLoader';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { useWishlistScreen } from './useWishlistScreen';
import { WishlistEmpty } from './WishlistEmpty';
import { WishlistIds } from './WishlistIds';
import { WishlistList } from './WishlistList';

/** The hotels that a member has hearted. An expired token is no reason to hide them: it is being renewed. */
export function WishlistScreen() {
  const { isAuthenticated, user } = useCredentials();
  // False, undefined and an empty number all lead to the signed-out view. A real number is also
  // the key below: another member gets a fresh mount, so kept cards and changed hearts don't carry
  // over.
  const memberNumber = isAuthenticated && user?.membership_number;
  return (
    <View style={styles.screen} testID={WishlistIds.titleText}>
      <FocusAwareStatusBar style="dark" />
      {memberNumber ? <MemberWishlist key={memberNumber} /> : <WishlistEmpty isAuthenticated={false} />}
    </View>
  );
}

/**
 * The order of the checks matters: a failed load can also leave the list empty, and must be
 * reported with a retry before emptiness is considered.
 */
function MemberWishlist() {
  const { t } = useLocale();
  const { isLoading, hasFailed, retry, ...list } = useWishlistScreen();
  if (isLoading) return <ListViewLoader />;
  if (hasFailed) {
    return <LoadTrouble onRetry={retry} testID={WishlistIds.errorMessage} title={t('wishlist.loadFailed')} />;
  }
  if (list.wishlistProperties.length === 0) return <WishlistEmpty isAuthenticated />;
  return <WishlistList {...list} />;
}

const styles = StyleSheet.create({ screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 } });
