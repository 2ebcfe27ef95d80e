import { enableScreens } from 'react-native-screens';

import { loadFonts } from '@/platform/fonts/loadFonts';

export function setUp(): void {
  // Hides covered screens altogether, also from the keyboard and screen readers.
  enableScreens();
  // The fonts come while the rest of the app is being read.
  void loadFonts();
}
