import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';

import type { HandoffPart } from './handoffWindows';
import { HeroGradient } from './HeroGradient';
import { HOME_MEMBER_CARD_RADIUS as RADIUS } from './heroGeometry';

interface HandoffWindowProps {
  picture: string;
  /** The size of the whole picture. */
  hero: { width: number; height: number };
  window: HandoffPart;
}

/** Shows the part of the picture that lies under it. */
export function HandoffWindow({ picture, hero, window }: HandoffWindowProps) {
  const { left, width, corner } = window;
  // Windows that met between two pixels would show a fine line there.
  const top = PixelRatio.roundToNearestPixel(window.top);
  const height = PixelRatio.roundToNearestPixel(window.top + window.height) - top;
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    // Without its picture the shade alone would darken the splash's for a moment.
    <View style={[styles.window, { left, top, width, height }, !isLoaded && styles.hidden]}>
      <View style={[styles.hero, hero, { left: -left, top: -top }]}>
        <ZANDImage
          contentFit="cover"
          onLoad={() => setIsLoaded(true)}
          source={picture}
          style={StyleSheet.absoluteFill}
        />
        <HeroGradient />
      </View>
      {corner && <View style={[styles.card, styles[corner]]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden', position: 'absolute' },
  hidden: { opacity: 0 },
  hero: { position: 'absolute' },
  // Only its rounded corner lies in the window.
  card: {
    backgroundColor: theme.color.background.default.lightest,
    height: 2 * RADIUS,
    position: 'absolute',
    top: 0,
    width: 2 * RADIUS,
  },
  left: { borderTopLeftRadius: RADIUS, left: 0 },
  right: { borderTopRightRadius: RADIUS, right: 0 },
});
