/*
 * Shows a heading that toggles a body made of a message, a link or both. The open state lives in
 * PropertyAlertPanel, while AlertBody exists only as long as the panel is open and has something
 * to show. With neither a title nor a message nothing is rendered, even if a link is given. A
 * title alone gives a heading without a toggle icon, hint or expanded state.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

export interface AlertLink {
  text: string;
  url: string;
}

interface PropertyAlertPanelProps {
  title?: string;
  /**
   * Trimmed before use, so a message of blanks counts as none and " Closed " is shown as "Closed".
   */
  message?: string;
  link?: AlertLink;
  /** Only counts when the panel first shows. */
  defaultExpanded?: boolean;
  showIcon?: boolean;
  backgroundColor?: string;
}

/** A hotel's notice: its heading, and what it says when that is opened. */
export function PropertyAlertPanel({
  title,
  message = '',
  link,
  defaultExpanded = true,
  showIcon = true,
  backgroundColor = theme.color.background.default.strong,
}: PropertyAlertPanelProps) {
  const { t } = useLocale();
  const [isOpen, setIsOpen] = useState(defaultExpanded);
  const text = message.trim();
  // An empty title also falls back to the translated heading, hence the || and not ??.
  const heading = title || t('book.propertyOverview.alert.title');
  // A link is enough to make the panel open and close. When this is false, a press on the heading
  // leaves the state as it is.
  const isExpandable = Boolean(text || link);
  // Tests the title as passed in, not the heading, which has a fallback and would hide the empty
  // case. The return has to stay below the hooks, since React needs them to run in the same order
  // on each render.
  if (!text && !title) return null;
  return (
    <View
      accessibilityLabel={heading}
      accessibilityRole="summary"
      style={[styles.panel, { backgroundColor }]}
      testID={PropertyOverviewIds.alertPanelContainer}
    >
      <Pressable
        accessibilityHint={isExpandable ? t('accessibility.propertyAlertHint') : undefined}
        accessibilityLabel={t('accessibility.propertyAlert')}
        accessibilityRole="button"
        accessibilityState={isExpandable ? { expanded: isOpen } : undefined}
        onPress={() => isExpandable && setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.header, pressed && isExpandable && styles.pressed]}
        testID={PropertyOverviewIds.alertTitleRow}
      >
        <View style={styles.title} testID={PropertyOverviewIds.alertTitleLabelRow}>
          {showIcon && <ZANDIcons icon="information" stroke={INK} />}
          <ZANDText style={styles.heading}>{heading}</ZANDText>
        </View>
        {isExpandable && (
          <ZANDIcons
            height={24}
            icon={isOpen ? 'subtract' : 'add'}
            stroke={INK}
            strokeWidth={1.5}
            variant="bare"
            width={24}
          />
        )}
      </Pressable>
      {isExpandable && isOpen && <AlertBody link={link} text={text} />}
    </View>
  );
}

/**
 * Called only with a text or a link. The text may be empty when there is just a link, so it is
 * checked again here to avoid an empty line above the link.
 */
function AlertBody({ text, link }: { text: string; link?: AlertLink }) {
  const { openLink } = useOpenExternalLink();
  return (
    <View style={styles.body}>
      {text ? (
        <ZANDText style={styles.text} testID={PropertyOverviewIds.alertBodyText}>
          {text}
        </ZANDText>
      ) : null}
      {link && (
        <Pressable
          accessibilityRole="link"
          onPress={() => void openLink(link.url)}
          style={styles.link}
          testID={PropertyOverviewIds.alertLinkButton}
        >
          <ZANDText style={styles.linkText}>{link.text}</ZANDText>
        </Pressable>
      )}
    </View>
  );
}

const { color, spacing, typography } = theme;
/**
 * These constants are declared below the components that use them. That works because they are
 * read during rendering, after the module has finished loading; using INK in code that runs at
 * load time further up would throw.
 */
const INK = color.foreground.default.primaryInverted;

/**
 * The link's minimum height of 44 makes its touch area taller than its single line of text, and
 * alignSelf keeps that area from spanning the panel's full width.
 */
const styles = StyleSheet.create({
  panel: { borderRadius: 8, overflow: 'hidden' },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    justifyContent: 'space-between',
    minHeight: spacing['4xl'],
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.md,
  },
  pressed: { opacity: 0.8 },
  title: { alignItems: 'center', flexDirection: 'row', flexShrink: 1, gap: spacing.sm },
  heading: {
    ...typography.text.headingTight,
    color: INK,
    flexShrink: 1,
  },
  body: { gap: spacing.xs, paddingBottom: spacing.base, paddingHorizontal: spacing.base },
  text: { color: INK, ...typography.text.note },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
  linkText: {
    ...typography.fonts.medium.normal,
    color: color.foreground.brand.linkInverted,
    fontSize: typography.fontSizes.md,
    textDecorationLine: 'underline',
  },
});
