/*
 * Binds the wishlist's main screen name to its component and the key of its title.
 */
import type { AppRoute } from '@/navigation/routes';
import { Screens } from '@/navigation/screens';

import { WishlistScreen } from './Wishlist/WishlistScreen';

export const wishlistTabRoutes = [
  { name: Screens.WishlistMain, component: WishlistScreen, title: 'wishlist.title' },
] satisfies AppRoute[];
