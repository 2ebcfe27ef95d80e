import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';

/** Darkened, so that light texts can be read on it. The built-in picture stands in for one that doesn't come. */
export const HeroBackground = ({ source, testID }: { source?: string; testID: string }) => (
  <>
    <ZANDImage
      contentFit="cover"
      fallbackSource={staticImages.accountHero}
      source={source}
      style={StyleSheet.absoluteFill}
      testID={testID}
    />
    <View style={[StyleSheet.absoluteFill, styles.scrim]} />
  </>
);

const styles = StyleSheet.create({ scrim: { backgroundColor: theme.color.container.default.tone50 } });
