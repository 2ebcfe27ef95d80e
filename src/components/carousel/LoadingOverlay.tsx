import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import cameraIcon from '../../../assets/icons/camera.png';

/** Covers a result card's slide until its picture is there. */
export function LoadingOverlay({ testID, index }: { testID: string; index: number }) {
  const { t } = useLocale();
  return (
    <View style={styles.overlay}>
      <ZANDImage
        contentFit="contain"
        source={cameraIcon}
        style={styles.icon}
        testID={`${testID}-item-loading-icon-${index}`}
      />
      <ZANDText style={styles.words} testID={`${testID}-item-loading-text-${index}`}>
        {t('common.loading')}
      </ZANDText>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: '#446195',
    gap: spacing.md,
    justifyContent: 'center',
  },
  icon: { height: 38, width: 38 },
  words: { color: color.background.default.lightest, fontSize: typography.fontSizes.base },
});
