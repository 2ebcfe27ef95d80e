/*
 * Shows a text cut to three lines and, if it is longer, a button that unfolds and folds it. To
 * find out, the text is first rendered twice: an invisible copy without a limit reports its
 * height, while the visible one is limited from the start. The result removes the copy and decides
 * on the button. Toggle reports a press to analytics and then has the parent change the state.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { createPropertyOverviewMedalliaReviwesSectionRDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

const MOST_LINES = 3;
/**
 * Used both by the text style and by the height check, which must agree for the lines to be
 * counted correctly.
 */
const LINE_HEIGHT = 21;

interface ExpandableTextProps {
  text: string;
  label?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A guest's or a hotel's words. Three lines of them, and the rest for who wants to read on. */
export function ExpandableText({ text, label, containerStyle }: ExpandableTextProps) {
  // Undefined until measured. Either answer removes the copy, so an instance is measured once and
  // belongs to one text.
  const [isLong, setIsLong] = useState<boolean>();
  const [isExpanded, setIsExpanded] = useState(false);
  // The limit is (3 + 0.5) * 21 = 73.5. The half line leaves room for rounding: three lines (63)
  // stay below it, four (84) exceed it.
  return (
    <View style={containerStyle} testID={TEST_IDS.expandable_text_container}>
      {label && <ZANDText style={styles.label}>{label}</ZANDText>}
      <View>
        {isLong === undefined && (
          <ZANDText
            aria-hidden
            onLayout={({ nativeEvent }) => setIsLong(nativeEvent.layout.height > (MOST_LINES + 0.5) * LINE_HEIGHT)}
            style={[styles.text, styles.whole]}
          >
            {text}
          </ZANDText>
        )}
        <ZANDText
          numberOfLines={isExpanded ? undefined : MOST_LINES}
          style={styles.text}
          testID={TEST_IDS.expandable_text_content}
        >
          {text}
        </ZANDText>
      </View>
      {isLong && <Toggle isExpanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)} />}
    </View>
  );
}

function Toggle({ isExpanded, onPress }: { isExpanded: boolean; onPress: () => void }) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const toggle = () => {
    // isExpanded is still the state before the press, so its opposite is what gets reported.
    dispatchEvent(createPropertyOverviewMedalliaReviwesSectionRDataEvent(!isExpanded));
    onPress();
  };
  return (
    <Pressable
      accessibilityHint={t(`book.reviews.accessibility.${isExpanded ? 'collapseHint' : 'expandHint'}`)}
      accessibilityRole="button"
      accessibilityState={{ expanded: isExpanded }}
      onPress={toggle}
      style={styles.toggle}
      testID={TEST_IDS.expandable_text_toggle_button}
    >
      <ZANDText style={styles.toggleText}>{t(isExpanded ? 'common.readLess' : 'common.readMore')}</ZANDText>
    </Pressable>
  );
}

const { color, spacing, typography } = theme;

/**
 * The copy stretches across the wrapper it shares with the visible text, so both break their lines
 * at the same width; its absolute position keeps it from taking up room.
 */
const styles = StyleSheet.create({
  label: { ...typography.text.labelSmall, marginBottom: spacing.xs },
  text: { color: color.foreground.default.primary, fontSize: typography.fontSizes.base, lineHeight: LINE_HEIGHT },
  // Laid out to see how long it is.
  whole: { left: 0, opacity: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: 0 },
  // Tall enough for a finger, without more room below the text.
  toggle: { alignSelf: 'flex-start', justifyContent: 'center', marginVertical: -spacing.sm, minHeight: 44 },
  toggleText: {
    ...typography.fonts.bold.normal,
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes.base,
  },
});
