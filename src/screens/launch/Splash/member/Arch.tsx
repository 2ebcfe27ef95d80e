/*
 * Draws the splash picture as two nested, absolutely placed boxes driven by shared values. The
 * outer one is the moving arch, which clips its content; the inner one is the arch's visible part,
 * worked out anew as the arch moves. Load and error events of the picture go straight back to the
 * caller, and a gradient over it comes in with the handoff to the home page.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImageBackground } from '@/components/ZANDImage/ZANDImageBackground';
import { HeroGradient } from '@/screens/home/shared/hero/HeroGradient';

import { AuthenticatedSplashIds } from './AuthenticatedSplashIds';
import type { AuthenticatedSplashValues } from './listPhases';

export interface ArchProps {
  values: AuthenticatedSplashValues;
  /** Of the window. */
  width: number;
  /**
   * Becomes undefined once the caller has given up on the download.
   */
  imageUrl?: string;
  onImageLoad: () => void;
  onImageError: () => void;
}

/** A frame with a round top. Its photo fills only the part on the screen, and so keeps its place while the frame grows. */
export function Arch({ values, width, imageUrl, onImageLoad, onImageError }: ArchProps) {
  const { archLeft, archTop, archWidth, archHeight, opacityArchImage, translateYArchImage, scaleArchImage } = values;
  // A radius of half the width makes the top a half circle at whatever width the arch has.
  const frame = useAnimatedStyle(() => ({
    borderTopLeftRadius: archWidth.get() / 2,
    borderTopRightRadius: archWidth.get() / 2,
    height: archHeight.get(),
    left: archLeft.get(),
    opacity: opacityArchImage.get(),
    top: archTop.get(),
    transform: [{ translateY: translateYArchImage.get() }, { scale: scaleArchImage.get() }],
    width: archWidth.get(),
  }));
  const photo = useAnimatedStyle(() => {
    // Screen edges are clamped first, then turned into offsets within the frame. On a 400 by 800
    // window the oversized arch has left -16, top -41.6, width 432 and height 793.6: the photo
    // gets left 16, top 41.6, width 400 and height 752.
    const left = Math.max(archLeft.get(), 0);
    const top = Math.max(archTop.get(), 0);
    return {
      height: archTop.get() + archHeight.get() - top,
      left: left - archLeft.get(),
      top: top - archTop.get(),
      width: Math.min(archLeft.get() + archWidth.get(), width) - left,
    };
  });
  const shade = useAnimatedStyle(() => ({ opacity: values.homeHandoffProgress.get() }));
  return (
    <Animated.View style={[styles.frame, frame]}>
      <Animated.View style={[styles.frame, photo]}>
        <ZANDImageBackground
          contentFit="cover"
          fallbackSource={staticImages.splashImage}
          onImageError={onImageError}
          onLoad={onImageLoad}
          source={imageUrl}
          style={StyleSheet.absoluteFill}
          testID={AuthenticatedSplashIds.imageBackground}
        >
          <Animated.View style={[StyleSheet.absoluteFill, shade]}>
            <HeroGradient />
          </Animated.View>
        </ZANDImageBackground>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden', position: 'absolute' } });
