import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { getPictureAddress } from '@/components/carousel/getPictureAddress';
import {
  HERO_GRADIENT_COLORS,
  HERO_GRADIENT_HEIGHT,
  HERO_GRADIENT_LOCATIONS,
} from '@/components/carousel/heroGradient';
import { markPictureAsSeen } from '@/components/carousel/seenPictures';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { clampToWindowWidth } from '@/content/images/clampImageWidth';
import type { CarouselImage } from '@/content/images/types';

interface FirstPhotoProps {
  image: CarouselImage;
  onLoad: () => void;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Looks and acts like the carousel's first page, and lies there until the carousel covers it. */
export function FirstPhoto({ image, onLoad, onPress, style }: FirstPhotoProps) {
  const address = clampToWindowWidth(getPictureAddress(image.asset._dmS7Url));
  const handleLoad = () => {
    markPictureAsSeen(address);
    onLoad();
  };
  return (
    <Pressable accessible={false} aria-hidden onPress={onPress} style={[styles.photo, style]} tabIndex={-1}>
      {/* Another hotel's photo must not stay until the new one has loaded. */}
      <ZANDImage
        contentFit="cover"
        key={address}
        onLoad={handleLoad}
        source={address}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient colors={HERO_GRADIENT_COLORS} locations={HERO_GRADIENT_LOCATIONS} style={styles.gradient} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  photo: { ...StyleSheet.absoluteFill, backgroundColor: '#446195', justifyContent: 'flex-end' },
  gradient: { height: HERO_GRADIENT_HEIGHT },
});
