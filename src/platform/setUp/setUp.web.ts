import { enableScreens } from 'react-native-screens';

import { loadFonts } from '@/platform/fonts/loadFonts';

/** Who leaves a film before it plays breaks off its start. The player never looks at that, so browsers call it an error. */
function ignoreBrokenOffStart(event: PromiseRejectionEvent) {
  if (event.reason instanceof DOMException && event.reason.name === 'AbortError') event.preventDefault();
}

export function setUp(): void {
  // Hides covered screens altogether, also from the keyboard and screen readers.
  enableScreens();
  // The fonts come while the rest of the app is being read.
  void loadFonts();
  window.addEventListener('unhandledrejection', ignoreBrokenOffStart);
}
