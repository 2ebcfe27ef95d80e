import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImageBackground } from '@/components/ZANDImage/ZANDImageBackground';

import { InStayTestIds } from './InStayTestIds';

const EDGE = 12;

/** The hotel, out of focus and dark enough for white texts. A picture that failed is asked for again at each visit. */
export function HotelBackground({ uri }: { uri: string }) {
  const hasFailed = useRef(false);
  const [attempt, setAttempt] = useState(0);
  useFocusEffect(
    useCallback(() => {
      if (hasFailed.current) setAttempt((count) => count + 1);
      hasFailed.current = false;
    }, []),
  );
  return (
    <ZANDImageBackground
      blurRadius={4}
      contentFit="cover"
      fallbackSource={staticImages.splashImage}
      key={`${uri}-${attempt}`}
      onImageError={() => {
        hasFailed.current = true;
      }}
      imageStyle={styles.picture}
      source={uri}
      style={styles.background}
      testID={InStayTestIds.backgroundImage}
    >
      <View style={styles.tint} />
    </ZANDImageBackground>
  );
}

const styles = StyleSheet.create({
  // Blurred edges fade out: they stay outside.
  picture: { bottom: -EDGE, left: -EDGE, right: -EDGE, top: -EDGE },
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  tint: { backgroundColor: theme.color.background.brand.primary, flex: 1, opacity: 0.75 },
});
