/*
 * Draws one perk: an icon beside its title, then a description and a "see details" link if there
 * is something to show. It opens nothing itself and hands the press to its parent.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { parseUrl } from '@/platform/links/parseUrl';

import type { PerkItem } from './listPerksCards';

interface PerkProps {
  item: PerkItem;
  seeDetailsLabel: string;
  /**
   * Gets no argument, so the parent has to bind the item itself.
   */
  onSeeDetailsPress: () => void;
  seeDetailsTestID: string;
}

/** Editors may leave the address out, and a language its text. */
const isValidDetailsUrl = (text = ''): boolean => /^https?:\/\//i.test(text.trim()) && parseUrl(text.trim()) !== null;

/**
 * The link shows only for a full web address that can be parsed. A path such as "/wifi" fails the
 * test for http or https, and an undefined address becomes an empty text, which fails too. The
 * accessibility label adds the perk's title, because the visible label is the same on every perk.
 */
export const Perk = ({ item, seeDetailsLabel, onSeeDetailsPress, seeDetailsTestID }: PerkProps) => (
  <View style={styles.perk}>
    <View style={styles.titleRow}>
      <View style={styles.icon}>
        <ZANDIcons height={20} icon={item.icon} stroke={color.foreground.default.primary} width={20} />
      </View>
      <ZANDText numberOfLines={2} style={styles.title}>
        {item.title}
      </ZANDText>
    </View>
    {item.description ? <ZANDText style={styles.description}>{item.description}</ZANDText> : null}
    {isValidDetailsUrl(item.detailsUrl) && (
      <ZANDTextLink
        accessibilityLabel={`${seeDetailsLabel}, ${item.title}`}
        containerStyle={styles.link}
        label={seeDetailsLabel}
        onPress={onSeeDetailsPress}
        testID={seeDetailsTestID}
      />
    )}
  </View>
);

/**
 * Perk uses these and the styles only when it renders, by which time the whole module has run, so
 * they may stand below it.
 */
const { color, spacing, typography } = theme;
/** Above and below the link, so that it is 44 points high for a finger and takes no more room than its text. */
const REACH = spacing.sm;

const styles = StyleSheet.create({
  perk: { gap: spacing.sm, paddingVertical: spacing.base },
  titleRow: { flexDirection: 'row', gap: spacing.sm },
  icon: { alignItems: 'center', height: 24, justifyContent: 'center', width: 24 },
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
    flex: 1,
    paddingVertical: spacing.xxs,
  },
  description: { color: color.foreground.default.secondary, ...typography.text.body },
  link: { alignSelf: 'flex-start', marginVertical: -REACH, minHeight: 44, paddingVertical: REACH + spacing.xs },
});
