import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface PictureFooterProps {
  index: number;
  count: number;
  title?: string;
}

/** Which picture of how many, and what it shows. Screen readers hear it with the picture. */
export function PictureFooter({ index, count, title }: PictureFooterProps) {
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = spacing.lg + (width > height ? 0 : bottom);
  return (
    <LinearGradient
      accessibilityElementsHidden
      aria-hidden
      colors={['transparent', global.black['50%'], global.black['80%']]}
      importantForAccessibility="no-hide-descendants"
      style={[styles.footer, { paddingBottom }]}
    >
      <ZANDText style={styles.counter}>
        {index + 1} / {count}
      </ZANDText>
      {title ? <ZANDText style={styles.title}>{title}</ZANDText> : null}
    </LinearGradient>
  );
}

const { color, global, spacing, typography } = theme;

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    bottom: 0,
    justifyContent: 'flex-end',
    left: 0,
    minHeight: 120,
    paddingHorizontal: spacing.base,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
  },
  counter: {
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.xl,
    marginBottom: spacing.xs,
  },
  title: {
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.lg,
    textAlign: 'center',
  },
});
