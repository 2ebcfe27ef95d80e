/*
 * Lists the screens where members look after their details, payment methods, password,
 * preferences, activity and wishlist. It holds just the rows, in the order they appear; the shared
 * menu finds each label from the section and the row's name, reports the press and then calls
 * open. A new row therefore also needs a text under account.accountInfo.items.
 */
import { useNavigation } from '@react-navigation/native';

import { Screens } from '@/navigation/screens';

import { AccountMenu } from './AccountMenu';

/** What members keep about themselves. */
export function AccountInfo() {
  const { navigate } = useNavigation();
  return (
    <AccountMenu
      rows={[
        {
          name: 'editPersonalInfo',
          icon: 'account',
          testID: 'account-info-edit-info',
          open: () => navigate(Screens.Profile),
        },
        {
          name: 'paymentMethods',
          icon: 'bag',
          testID: 'account-info-payment-methods',
          open: () => navigate(Screens.PaymentMethodsInfo),
        },
        {
          name: 'changePassword',
          icon: 'lock',
          testID: 'account-info-change-password',
          open: () => navigate(Screens.ChangePassword),
        },
        {
          name: 'preferences',
          icon: 'filter',
          testID: 'account-info-preferences',
          open: () => navigate(Screens.Preferences),
        },
        {
          name: 'myActivity',
          icon: 'hotel',
          testID: 'account-info-my-activity',
          open: () => navigate(Screens.MyActivity),
        },
        {
          name: 'myWishlist',
          icon: 'gift',
          testID: 'account-info-my-wishlist',
          // The wishlist sits inside the tab navigator, so the tabs are the target and the screen
          // is passed as a parameter.
          open: () => navigate(Screens.Tabs, { screen: Screens.Wishlist }),
        },
      ]}
      section="accountInfo"
    />
  );
}
