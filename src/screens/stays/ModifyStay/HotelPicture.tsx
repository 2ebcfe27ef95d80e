/*
 * Draws the hotel's photo with a fade at its foot into the page's background. Screen readers and
 * the tab key pass the press area by, and the fade lets presses through to it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';

import { StaysIds } from '../shared/StaysIds';

/** Above the stay's card, which lies over its lower edge. The press only counts how many expect more of the picture. */
export const HotelPicture = ({ url, onPress }: { url: string; onPress: () => void }) => (
  <Pressable accessible={false} onPress={onPress} style={styles.picture} tabIndex={-1}>
    <ZANDImage
      contentFit="cover"
      fallbackSource={fallbackImageSources.property}
      source={url}
      style={StyleSheet.absoluteFill}
      testID={StaysIds.modifyStayHeroImage}
    />
    <LinearGradient colors={SCRIM} style={styles.scrim} />
  </Pressable>
);

/**
 * Appending 00 makes the same colour fully transparent, which works only while the token is a
 * six-digit hex value.
 */
const SCRIM = [`${theme.color.background.default.subtle}00`, theme.color.background.default.subtle] as const;

const styles = StyleSheet.create({
  picture: { height: 210, width: '100%' },
  scrim: { bottom: 0, height: 60, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
});
