import { createNavigationContainerRef } from '@react-navigation/native';

import type { RouteParams } from './routeParams';

/** The app's one navigation container, for code that runs outside any screen. */
export const rootNavigationRef = createNavigationContainerRef<RouteParams>();
