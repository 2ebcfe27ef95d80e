export const WebViewScreenIds = { screen: 'web-view-screen' } as const;
