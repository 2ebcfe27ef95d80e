/*
 * Keeps whether a section is open and passes that state to a header, either the standard one or
 * one drawn by the caller. Both kinds of header get the same toggle, which flips the state and
 * tells the listener. The content is rendered only while the section is open.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';

import { AccordionHeader } from './AccordionHeader';

interface ZANDAccordionProps {
  title: string;
  children?: ReactNode;
  /**
   * Read on the first render only; a later change doesn't open or close the section.
   */
  defaultExpanded?: boolean;
  /**
   * Called with the new state, on toggles only.
   */
  onToggle?: (isExpanded: boolean) => void;
  /** Draws the whole header, and speaks for it. */
  renderHeader?: (isExpanded: boolean, toggle: () => void) => ReactNode;
  /**
   * Like title, headerStyle and accessibilityLabel, this has no effect when renderHeader is given.
   */
  showChevron?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the title for screen readers; if empty, the title is used.
   */
  accessibilityLabel?: string;
  testID?: string;
}

/** A section whose header shows or hides what it holds. */
export function ZANDAccordion({
  title,
  children,
  defaultExpanded = false,
  onToggle,
  renderHeader,
  showChevron = true,
  headerStyle,
  contentStyle,
  containerStyle,
  accessibilityLabel,
  testID,
}: ZANDAccordionProps) {
  const [isExpanded, setIsExpanded] = useState(defaultExpanded);
  // State and listener both get the opposite of this render's value: from closed, both get true.
  const toggle = () => {
    setIsExpanded(!isExpanded);
    onToggle?.(!isExpanded);
  };
  // Content is removed on closing, so any state held inside the children starts afresh at the next
  // opening. The views are marked as not accessible so that they don't merge header and content
  // into one element for readers.
  return (
    <View accessible={false} style={[styles.container, containerStyle]} testID={testID}>
      {renderHeader ? (
        renderHeader(isExpanded, toggle)
      ) : (
        <AccordionHeader
          isExpanded={isExpanded}
          name={accessibilityLabel || title}
          onPress={toggle}
          showChevron={showChevron}
          style={headerStyle}
          title={title}
        />
      )}
      {isExpanded && (
        <View accessible={false} style={[styles.content, contentStyle]}>
          {children}
        </View>
      )}
    </View>
  );
}

/**
 * Read when the style sheet below is built, so it has to stand above it.
 */
const { color, cornerRadius, spacing } = theme;

const styles = StyleSheet.create({
  container: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    marginHorizontal: spacing.lg,
    marginVertical: spacing.xs,
  },
  content: { paddingBottom: spacing.lg, paddingHorizontal: spacing.lg, paddingTop: spacing.sm },
});
