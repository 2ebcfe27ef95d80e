/*
 * Draws a section's icon and title on one line, with the title announced as a header to screen
 * readers.
 */
import { StyleSheet, View } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface SectionTitleProps {
  icon: IconKey;
  children: string;
  iconSize?: [width: number, height: number];
}

export const SectionTitle = ({ icon, children, iconSize: [width, height] = [20, 20] }: SectionTitleProps) => (
  <View style={styles.line}>
    <View style={styles.icon}>
      <ZANDIcons height={height} icon={icon} width={width} />
    </View>
    <ZANDText accessibilityRole="header" style={styles.title}>
      {children}
    </ZANDText>
  </View>
);

/**
 * The icon's box stays 20 wide whatever iconSize says. The title therefore starts at 20 +
 * spacing.md, which is also Row's left padding: change both together.
 */
const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.md, paddingTop: theme.spacing.base },
  icon: { alignItems: 'center', width: 20 },
  title: {
    ...theme.typography.fonts.semiBold.normal,
    color: theme.color.foreground.default.secondary,
    flex: 1,
    fontSize: theme.typography.fontSizes.md,
  },
});
