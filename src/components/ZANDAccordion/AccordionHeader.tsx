/*
 * Draws the pressable header of a section and describes its state to screen readers. It keeps no
 * state: the owner passes isExpanded in, and a press only calls back, so the header changes when
 * the owner renders it again.
 */
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

/**
 * The title is what is seen and the name is what is read aloud; they can differ.
 */
interface AccordionHeaderProps {
  title: string;
  /** What screen readers call the section. */
  name: string;
  /**
   * Drives the spoken text, the expanded state and the direction of the chevron together.
   */
  isExpanded: boolean;
  /**
   * Affects only the drawing; without a chevron the whole header can still be pressed.
   */
  showChevron: boolean;
  onPress: () => void;
  /**
   * Applied after the header's own style, so it can override the padding.
   */
  style?: StyleProp<ViewStyle>;
}

export function AccordionHeader({ title, name, isExpanded, showChevron, onPress, style }: AccordionHeaderProps) {
  const { t } = useLocale();
  // Names what the next press does, not the present state: an open section says that a tap
  // collapses it. It goes into the label as well as the hint.
  const tapText = t(`components.zandAccordion.${isExpanded ? 'tapToCollapse' : 'tapToExpand'}`);
  return (
    <TouchableOpacity
      accessibilityHint={tapText}
      accessibilityLabel={`${name}. ${tapText}`}
      accessibilityRole="button"
      activeOpacity={0.7}
      aria-expanded={isExpanded}
      onPress={onPress}
      style={[styles.header, style]}
    >
      <ZANDText style={styles.title}>{title}</ZANDText>
      {showChevron && (
        <View aria-hidden>
          <ZANDIcons
            height={20}
            icon={isExpanded ? 'chevronUp' : 'chevronDown'}
            stroke={theme.color.foreground.brand.link}
            width={20}
          />
        </View>
      )}
    </TouchableOpacity>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
  },
  title: {
    ...typography.text.label,
    color: color.foreground.default.primary,
    flex: 1,
  },
});
