import { CloseButton } from '@/components/GlobalHeader/CloseButton';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { AppRoute } from '@/navigation/routes';
import { fromRight, fullScreen } from '@/navigation/screenOptions';
import { Screens } from '@/navigation/screens';

import { ApplebeesOrderWebViewCloseButton } from './ApplebeesOrderWebViewCloseButton';

const WebViewScreen = lazyScreen(async () => (await import('./WebView/WebViewScreen')).WebViewScreen);

export const webRoutes = [
  { name: Screens.WebView, component: WebViewScreen, title: ({ title }) => title ?? '', options: fullScreen },
  {
    name: Screens.BundleSearchWebView,
    component: WebViewScreen,
    options: { ...fromRight, headerLeft: () => <CloseButton size={24} /> },
  },
  {
    name: Screens.ApplebeesOrderWebView,
    component: WebViewScreen,
    options: { ...fullScreen, headerLeft: () => <ApplebeesOrderWebViewCloseButton /> },
  },
] satisfies AppRoute[];
