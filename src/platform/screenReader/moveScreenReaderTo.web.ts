import type { View } from 'react-native';

/** A browser's screen reader follows the page's own focus, which must stay where the guest types. */
export const moveScreenReaderTo = (_view: View): void => undefined;
