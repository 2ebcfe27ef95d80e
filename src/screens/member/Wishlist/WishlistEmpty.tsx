import { useNavigation } from '@react-navigation/native';

import { createSignInClickEvent } from '@/analytics/events/clickEvents';
import { createButtonClickWishlistEvent } from '@/analytics/events/wishlistEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useCredentials } from '@/auth/useCredentials';
import { EmptyState } from '@/components/EmptyState/EmptyState';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import beach from '../../../../assets/images/wishlist-unauth-background.png';
import { WishlistIds } from './WishlistIds';

const componentDescription = 'Wishlist';

/** Leads members to hotels that they could heart, and guests to the sign-in. */
export function WishlistEmpty({ isAuthenticated }: { isAuthenticated: boolean }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const { signIn, isSigningIn } = useCredentials();
  const texts = `wishlist.states.${isAuthenticated ? 'empty' : 'unauthenticated'}`;
  const title = t(`${texts}.title`);
  const label = t(`${texts}.cta`);

  const findHotels = () => {
    const buttonUrl = 'app://wishlist/book';
    dispatchEvent(
      createButtonClickWishlistEvent({ headerText: title, buttonText: label, buttonUrl, componentDescription }),
    );
    navigation.navigate(Screens.Tabs, { screen: Screens.Book });
  };
  const startSignIn = () => {
    const linkUrl = 'app://auth/sign-in';
    dispatchEvent(createSignInClickEvent({ headerText: title, linkText: label, linkUrl, componentDescription }));
    void signIn();
  };
  const button = isAuthenticated
    ? { label, onPress: findHotels, testID: WishlistIds.searchHotelsCTA }
    : { label, onPress: startSignIn, disabled: isSigningIn, testID: WishlistIds.signInCTA };
  return (
    <EmptyState
      button={button}
      picture={beach}
      testID={WishlistIds.emptyView}
      text={t(`${texts}.subtitle`)}
      title={title}
    />
  );
}
