/*
 * Shows a card with a fixed headline and a text chosen by the member's level. The text decides
 * whether there is a card at all: the level becomes the end of a text key, and where no text is
 * found, the headline stays away too.
 */
import { StyleSheet, View } from 'react-native';

import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { findText, useLocale } from '@/content/useLocale';

const TEXTS = 'stays.upcomingStayDetails.memberPerkAlert';

/** What the member's level brings during a stay. Nothing for a level of which nothing is written. */
export function MemberPerkAlert({ memberLevel }: { memberLevel: string }) {
  const { t } = useLocale();
  // The level is data, so its key may not exist. With a level "x" the text looked up is
  // 'stays.upcomingStayDetails.memberPerkAlert.body.x'; the result has to be checked before it is
  // drawn.
  const description = findText(t, `${TEXTS}.body.${memberLevel}`);
  if (!description) return null;
  return (
    <View accessible style={styles.card} testID={TEST_IDS.member_perk_alert_container}>
      <ZANDText style={[styles.text, styles.headline]} testID={TEST_IDS.member_perk_alert_headline}>
        {t(`${TEXTS}.headline`)}
      </ZANDText>
      <ZANDText style={styles.text} testID={TEST_IDS.member_perk_alert_description}>
        {description}
      </ZANDText>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    backgroundColor: color.container.brand.primary,
    borderRadius: cornerRadius.md,
    gap: spacing.xs,
    padding: spacing.base,
  },
  text: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.body,
  },
  headline: typography.text.heading,
});
