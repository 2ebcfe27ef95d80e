/*
 * Wraps the app's button in a fixed light look with link-coloured text.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton, type ZANDButtonProps } from '@/components/ZANDButton/ZANDButton';

const MAX_WIDTH = 400;

/** The next step, over a dark picture. */
export const WhiteButton = (props: Pick<ZANDButtonProps, 'label' | 'onPress' | 'testID' | 'accessibilityRole'>) => (
  <ZANDButton {...props} buttonStyle={styles.button} textStyle={styles.label} />
);

const { color } = theme;

/**
 * These styles are passed after the spread props, so they win. Being declared below the component
 * is fine, as they are read when it renders.
 */
const styles = StyleSheet.create({
  button: { backgroundColor: color.background.default.lightest, maxWidth: MAX_WIDTH },
  label: { color: color.foreground.brand.link },
});
