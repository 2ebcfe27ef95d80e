import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const FADE = { duration: 250 };

/** Fades a modal in when it mounts, and out when it is dismissed; it is gone once that has ended. */
export function useModalFade() {
  const [isDismissed, setIsDismissed] = useState(false);
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(1, FADE));
  }, [progress]);

  const dismiss = () => {
    progress.set(
      withTiming(0, FADE, () => {
        scheduleOnRN(setIsDismissed, true);
      }),
    );
  };

  const overlayStyle = useAnimatedStyle(() => ({ opacity: progress.get() }));
  const cardStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: 0.95 + 0.05 * progress.get() }],
  }));
  return { cardStyle, dismiss, isDismissed, overlayStyle };
}
