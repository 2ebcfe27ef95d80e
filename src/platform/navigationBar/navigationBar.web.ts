/** Browsers have no such bar. */
export const setNavigationBarStyle = (_style: 'light' | 'dark' | 'auto'): void => undefined;
