/*
 * Lays the store's handoff picture over the home hero, cut into the windows around the member's
 * card, until the store lets go of it. Setting the picture mounts the overlay and starts a timer;
 * once the picture is gone, the overlay is removed and fades out.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { completeHeroHandoff, selectHeroHandoffImageUrl } from '@/store/slices/homeEntranceSlice';

import { HandoffWindow } from './HandoffWindow';
import { getHomeHeroHeight } from './heroGeometry';
import { listHandoffWindows } from './handoffWindows';

export const HERO_HANDOFF_MAX_MS = 3000;
export const HERO_HANDOFF_OVERLAY_TEST_ID = 'home-hero-handoff-overlay';
const FADE_MS = 250;

/**
 * Keeps the splash's picture where it has landed until the home page's own is there. The member's card shows through:
 * the home page draws it at once.
 */
export function HomeHeroHandoffOverlay() {
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const picture = useAppSelector(selectHeroHandoffImageUrl);

  // Ends the handoff if nothing else has. A changed picture clears the old timer and gets its full
  // three seconds, and unmounting clears it too, so no late dispatch follows.
  useEffect(() => {
    if (!picture) return;
    const timer = setTimeout(() => dispatch(completeHeroHandoff()), HERO_HANDOFF_MAX_MS);
    return () => clearTimeout(timer);
  }, [dispatch, picture]);

  if (!picture) return null;
  const hero = { width, height: getHomeHeroHeight(height) };
  return (
    <Animated.View
      exiting={FadeOut.duration(FADE_MS)}
      style={[styles.overlay, hero]}
      testID={HERO_HANDOFF_OVERLAY_TEST_ID}
    >
      {listHandoffWindows(width, height).map((window) => (
        <HandoffWindow hero={hero} key={window.name} picture={picture} window={window} />
      ))}
    </Animated.View>
  );
}

/**
 * Touches pass through to the page beneath.
 */
const styles = StyleSheet.create({ overlay: { left: 0, pointerEvents: 'none', position: 'absolute', top: 0 } });
