import { setStyle } from 'expo-navigation-bar';
import { Platform } from 'react-native';

/** The style of Android's system navigation bar; nothing happens elsewhere. */
export function setNavigationBarStyle(style: 'light' | 'dark' | 'auto'): void {
  if (Platform.OS === 'android') setStyle(style);
}
