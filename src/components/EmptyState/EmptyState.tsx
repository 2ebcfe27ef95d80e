import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton, type ZANDButtonProps } from '@/components/ZANDButton/ZANDButton';
import { ZANDImageBackground, type ZANDImageBackgroundProps } from '@/components/ZANDImage/ZANDImageBackground';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface EmptyStateProps {
  picture: ZANDImageBackgroundProps['source'];
  title: string;
  text: string;
  button: Pick<ZANDButtonProps, 'label' | 'onPress' | 'disabled' | 'testID'>;
  testID: string;
  /** Below the button. */
  children?: ReactNode;
}

/** Fills a screen that has nothing to list yet, and leads to where something can be found. */
export function EmptyState({ picture, title, text, button, testID, children }: EmptyStateProps) {
  return (
    <ZANDImageBackground contentFit="cover" source={picture} style={styles.screen} testID={testID}>
      <View style={[StyleSheet.absoluteFill, styles.scrim]} />
      <ScrollView contentContainerStyle={styles.content}>
        <ZANDText accessibilityRole="header" style={[styles.text, styles.title]}>
          {title}
        </ZANDText>
        <ZANDText style={styles.text}>{text}</ZANDText>
        <ZANDButton {...button} fullWidth={false} style={styles.button} textStyle={styles.buttonLabel} />
        {children}
      </ScrollView>
    </ZANDImageBackground>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  scrim: { backgroundColor: color.container.brand.primaryOnImage },
  content: { alignItems: 'center', flexGrow: 1, gap: spacing.base, justifyContent: 'center', padding: spacing.xl },
  text: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.body,
    maxWidth: 320,
    textAlign: 'center',
  },
  title: { ...typography.fonts.semiBold.normal, fontSize: typography.fontSizes.xxl, lineHeight: 32 },
  button: {
    backgroundColor: color.container.default.lightest,
    marginTop: spacing.sm,
    paddingHorizontal: spacing['2xl'],
  },
  buttonLabel: { color: color.foreground.brand.link },
});
