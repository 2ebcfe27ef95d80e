/*
 * Draws a camera icon with words beneath it, centred on a coloured panel that fills its parent.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import cameraIcon from '../../../assets/icons/camera.png';

interface CameraPanelProps {
  words: string;
  /**
   * Applied after the panel's own style, so it can override the fill, the colour or the alignment.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  iconTestID?: string;
  textTestID?: string;
}

/** Lies where a picture isn't yet, or never will be, and says which. */
export function CameraPanel({ words, style, testID, iconTestID, textTestID }: CameraPanelProps) {
  return (
    <View style={[styles.panel, style]} testID={testID}>
      <ZANDImage contentFit="contain" source={cameraIcon} style={styles.icon} testID={iconTestID} />
      <ZANDText style={styles.words} testID={textTestID}>
        {words}
      </ZANDText>
    </View>
  );
}

/**
 * Runs when the module loads. The component above may use `styles` because it reads them only when
 * it renders, after this has run.
 */
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: '#446195',
    gap: spacing.md,
    justifyContent: 'center',
  },
  icon: { height: 38, width: 38 },
  words: { color: color.background.default.lightest, fontSize: typography.fontSizes.base },
});
