import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { VideoView } from 'expo-video';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { theme } from '@/components/theme/theme';
import { ZANDBlurButton } from '@/components/ZANDBlurButton/ZANDBlurButton';
import { useLocale } from '@/content/useLocale';
import { useGoBackWith } from '@/navigation/handBack';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { letPhoneTurn } from '@/platform/orientation/orientation';

import { FilmTrouble } from './FilmTrouble';
import { useFilmPlayer } from './useFilmPlayer';

/** A hotel's film, as large as the screen. The phone may be turned. */
export function PropertyVideoPlayerScreen() {
  const { t } = useLocale();
  const { top, left } = useSafeAreaInsets();
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.PropertyVideoPlayer>>();
  const { player, hasFailed, isOpening } = useFilmPlayer(params);
  const goBackWith = useGoBackWith(Screens.PropertyVideoPlayer);

  useFocusEffect(letPhoneTurn);

  const close = () => {
    const position = player.currentTime;
    player.pause();
    goBackWith({ position });
  };

  return (
    <View style={styles.screen}>
      <FocusAwareStatusBar style="light" />
      <ZANDBlurButton
        accessibilityLabel={t('components.zandBlurButton.accessibilityLabel', { description: t('common.back') })}
        icon="chevronLeft"
        iconStroke={theme.color.background.default.lightest}
        onPress={close}
        style={{ left: left + theme.spacing.md, top: top + theme.spacing.lg }}
      />
      <VideoView
        contentFit="contain"
        nativeControls
        // Phones and browsers have a class of player each, and the view of either takes its own.
        // oxlint-disable-next-line typescript/no-unnecessary-type-assertion
        player={player as ComponentProps<typeof VideoView>['player']}
        style={styles.film}
      />
      {isOpening && (
        <View style={styles.cover}>
          <LoadingSpinner variant="dark" />
        </View>
      )}
      {hasFailed && <FilmTrouble onRetry={() => void player.replaceAsync(params.videoUrl)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.global.black['100%'], flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: theme.global.black['100%'],
    justifyContent: 'center',
  },
  film: { height: '100%', width: '100%' },
});
