/*
 * Lists a level's perks from the editors' texts: a title, an introduction where there is one, and
 * a bullet for each line that isn't blank.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import type { MemberLevel } from '../useMemberProfileData';

/** Editors write one perk a line. */
const splitPerks = (text: string): string[] =>
  text
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);

/** What the level brings, beside what all lower ones do. */
export function MembershipBenefits({ level }: { level: MemberLevel }) {
  const { t } = useLocale();
  // The keys hang under the level, as in account.memberBenefitsPerks.blue.title, so a new level
  // needs texts of its own here.
  const texts = `account.memberBenefitsPerks.${level}`;
  // Blue has no lower level to refer to, so its intro isn't looked up. An empty intro is not
  // rendered, which also saves its gap.
  const intro = level === 'blue' ? '' : t(`${texts}.intro`);
  // A text of 'Wi-Fi', a blank line and ' Late checkout ' gives two trimmed perks. A perk is also
  // its own key, so the lines of one level must differ.
  return (
    <View style={styles.benefits}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {t(`${texts}.title`)}
      </ZANDText>
      {intro ? <ZANDText style={styles.text}>{intro}</ZANDText> : null}
      {splitPerks(t(`${texts}.perks`)).map((perk) => (
        <View key={perk} style={styles.perk}>
          <ZANDText aria-hidden style={styles.text}>
            •
          </ZANDText>
          <ZANDText style={[styles.text, styles.perkText]}>{perk}</ZANDText>
        </View>
      ))}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  benefits: { gap: spacing.sm },
  title: {
    ...typography.text.headingLarge,
    color: color.foreground.default.primary,
  },
  text: { color: color.foreground.default.secondary, ...typography.text.body },
  perk: { flexDirection: 'row', gap: spacing.sm },
  perkText: { flex: 1 },
});
