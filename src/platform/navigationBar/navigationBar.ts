import { setStyle } from 'expo-navigation-bar';

/** The style of Android's system navigation bar; nothing happens elsewhere. */
export const setNavigationBarStyle = (style: 'light' | 'dark' | 'auto'): void => setStyle(style);
