/*
 * Lays out a titled group of secondary buttons that wraps into rows. The container sets the
 * wrapping and the gap, while each button's flex basis decides how many fit beside each other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton, type ZANDButtonProps } from '@/components/ZANDButton/ZANDButton';

import { SectionTitle } from './SectionTitle';

interface ActionButtonsProps {
  title: string;
  titleTestID?: string;
  children: ReactNode;
}

/** What a guest may do next: two buttons side by side, as many rows as it takes. */
export const ActionButtons = ({ title, titleTestID, children }: ActionButtonsProps) => (
  <View>
    <SectionTitle testID={titleTestID}>{title}</SectionTitle>
    <View style={styles.buttons}>{children}</View>
  </View>
);

interface ActionButtonProps extends Pick<ZANDButtonProps, 'disableDoubleTap'> {
  label: string;
  onPress?: () => unknown;
  testID: string;
  /** Has a row of its own. */
  isWide?: boolean;
}

/**
 * Style, text style and variant come after the spread props, so they are fixed here.
 */
export const ActionButton = ({ isWide = false, ...props }: ActionButtonProps) => (
  <ZANDButton {...props} style={[styles.button, isWide && styles.wide]} textStyle={styles.text} variant="secondary" />
);

/**
 * Two buttons at 45% take 90% of a row and grow into the rest; a third would need 135% and wraps.
 * One left alone grows to the full width.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing.md },
  button: { flexBasis: '45%', flexGrow: 1, minHeight: 44, width: 'auto' },
  wide: { flexBasis: '100%' },
  text: { textAlign: 'center' },
});
