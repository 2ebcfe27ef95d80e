import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import type { CarouselImage } from '@/content/images/types';

/** A film's still with a play mark over it. */
export const GalleryVideoItem = ({ item, testID }: { item: CarouselImage; testID: string }) => (
  <>
    <ZANDImage
      allowDownscaling
      contentFit="cover"
      source={item.videoKeyFrameImage?._dmS7Url ?? item.asset._dmS7Url}
      style={StyleSheet.absoluteFill}
      testID={testID}
    />
    <View style={styles.layer}>
      <View style={styles.circle} testID={TEST_IDS.gallery_video_play_button}>
        <View style={styles.triangle}>
          <Svg height={20} width={18}>
            <Path d="M0 0 18 10 0 20Z" fill={theme.color.background.default.lightest} />
          </Svg>
        </View>
      </View>
    </View>
  </>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  circle: {
    alignItems: 'center',
    backgroundColor: theme.global.black['50%'],
    borderRadius: 32,
    height: 64,
    justifyContent: 'center',
    width: 64,
  },
  // A triangle looks centred when its weight is.
  triangle: { left: 4 },
});
