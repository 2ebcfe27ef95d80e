import { useWindowDimensions } from 'react-native';

const CARD_WIDTH = 640;

/** What is left free on both sides of the hotels, so that their cards don't grow with the widest screens. */
export const useGutter = (): number => Math.max(0, (useWindowDimensions().width - CARD_WIDTH) / 2);
