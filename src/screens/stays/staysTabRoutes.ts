import type { AppRoute } from '@/navigation/routes';
import { Screens } from '@/navigation/screens';

import { MyStaysScreen } from './MyStays/MyStaysScreen';
import { MyStaysUnauth } from './MyStaysUnauth/MyStaysUnauth';

/** All stays of a member. */
export const myStaysRoute: AppRoute = { name: Screens.MyStaysMain, component: MyStaysScreen };

/** Where somebody who isn't signed in finds a stay. */
export const stayLookupRoute: AppRoute = { name: Screens.MyStaysUnauth, component: MyStaysUnauth };
