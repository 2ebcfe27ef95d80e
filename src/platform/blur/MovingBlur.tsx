import { BlurView } from 'expo-blur';
import type { ViewProps } from 'react-native';

/** A dark pane of frosted glass that moves over a picture. */
export const MovingBlur = (props: ViewProps) => <BlurView {...props} intensity={30} tint="dark" />;
