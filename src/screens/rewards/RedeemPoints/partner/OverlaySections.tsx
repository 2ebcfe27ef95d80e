/*
 * Draws the sections of a partner's text one below another, each with an optional link and an
 * optional body. It opens nothing itself: a press passes the section's address to onLinkPress.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';

import { RedeemPointsIds } from '../RedeemPointsIds';
import type { OverlaySection } from './readOverlaySections';

interface OverlaySectionsProps {
  sections: readonly OverlaySection[];
  onLinkPress: (url: string) => void;
}

/** What the partner says, and its links, each with a few words below it. */
export const OverlaySections = ({ sections, onLinkPress }: OverlaySectionsProps) => (
  <View style={styles.sections} testID={RedeemPointsIds.partnerDetailOverlayLongText}>
    {sections.map(({ subtitle, subtitleUrl, body }, index) => {
      // Numbered from zero, so the first section's link ends in `-section-0-subtitle`.
      const testID = `${RedeemPointsIds.partnerDetailOverlay}-section-${index}`;
      // The index can serve as key because the rows hold no state of their own. A subtitle shows
      // only together with its address, since it is drawn as a link.
      return (
        <View key={index} testID={testID}>
          {subtitle && subtitleUrl ? (
            <ZANDTextLink
              accessibilityRole="link"
              containerStyle={styles.link}
              label={subtitle}
              onPress={() => onLinkPress(subtitleUrl)}
              testID={`${testID}-subtitle`}
            />
          ) : null}
          {body ? (
            <ZANDText style={styles.body} testID={`${testID}-body`}>
              {body}
            </ZANDText>
          ) : null}
        </View>
      );
    })}
  </View>
);

const { color, spacing, typography } = theme;

/**
 * The link's minimum height of 44 keeps one line of text easy to tap. In `body`, textAlign comes
 * after the typography spread so that it wins over anything the spread sets.
 */
const styles = StyleSheet.create({
  sections: { gap: spacing.base },
  link: { minHeight: 44 },
  body: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    textAlign: 'center',
  },
});
