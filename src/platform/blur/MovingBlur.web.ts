import { View } from 'react-native';

/** Browsers draw the frost anew for each step, and halt on the way: the glass is a clear one here. */
export const MovingBlur = View;
