import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

const { color, spacing, typography } = theme;
const GREY = color.foreground.default.tertiary;

/** A small icon before a line of text; dates stand out. Each icon reads the colour that its drawing has a use for. */
const ICONS = {
  family: { stroke: GREY },
  suitcase: { fill: GREY },
  calendar: { color: GREY, strokeWidth: 2.2 },
};

type IconRowProps = { icon: keyof typeof ICONS; text: string; style?: StyleProp<TextStyle>; testID?: string };

export function IconRow({ icon, text, style, testID }: IconRowProps) {
  return (
    <View style={styles.row}>
      <ZANDIcons height={12} icon={icon} width={12} {...ICONS[icon]} />
      <ZANDText style={[styles.text, icon === 'calendar' && styles.dates, style]} testID={testID}>
        {text}
      </ZANDText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  text: {
    color: color.foreground.default.secondary,
    flexShrink: 1,
    fontSize: typography.fontSizes.sm,
    lineHeight: typography.fontSizes.xl,
  },
  dates: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary },
});
