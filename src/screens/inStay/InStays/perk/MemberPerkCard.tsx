/*
 * Draws one perk as a band with an icon, its texts and, where a press leads somewhere, a chevron.
 * Without onPress the band is disabled and its role becomes text. Its accessibility label joins
 * heading, name and description into one phrase, leaving out a missing description, and the icons
 * are marked as hidden. The card's styles are laid over each other, so their order matters: a
 * later one wins.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { useGutter } from '@/components/PropertyCard/useGutter';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { getTierColor, type MemberTier } from '@/screens/rewards/shared/memberTier';

/** Long words need the room there. */
const SMALL_SCREEN_WIDTH = 360;

interface MemberPerkCardProps {
  memberLevel: MemberTier;
  /** Such as "Gold Member Perk". */
  label: string;
  perk: { name: string; description?: string; icon: IconKey };
  /** Without it the card only tells. */
  onPress?: () => void;
  testID?: string;
}

/** A band in the level's colour with one of its perks. */
export function MemberPerkCard({ memberLevel, label, perk, onPress, testID }: MemberPerkCardProps) {
  const { name, description, icon } = perk;
  // Follows the window, so a rotation or a resize is noticed; a width of 359 counts as small, 360
  // doesn't.
  const isSmallScreen = useWindowDimensions().width < SMALL_SCREEN_WIDTH;
  // Above 0 it overrides the side padding of both card and narrow: a gutter of 100 gives 100 plus
  // spacing.md, whatever the width of the screen.
  const gutter = useGutter();
  return (
    <Pressable
      accessibilityLabel={`${label}: ${[name, description].filter(Boolean).join(', ')}`}
      accessibilityRole={onPress ? 'button' : 'text'}
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { backgroundColor: getTierColor(null, memberLevel) },
        isSmallScreen && styles.narrow,
        gutter > 0 && { paddingHorizontal: gutter + spacing.md },
        pressed && styles.pressed,
      ]}
      testID={testID}
    >
      <ZANDIcons aria-hidden height={32} icon={icon} stroke={INK} width={32} />
      <View style={styles.texts}>
        <ZANDText style={[styles.text, styles.label]}>{label}</ZANDText>
        <ZANDText style={[styles.text, styles.name]}>{name}</ZANDText>
        {description ? <ZANDText style={styles.text}>{description}</ZANDText> : null}
      </View>
      {onPress && <ZANDIcons aria-hidden height={20} icon="chevronRight" stroke={INK} width={20} />}
    </Pressable>
  );
}

/**
 * Stands below the component and is still in time: spacing, INK and styles are read only when the
 * card renders, after the module has run to its end.
 */
const { color, spacing, typography } = theme;
const INK = color.foreground.default.primaryInverted;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    marginTop: spacing.xl,
    paddingHorizontal: spacing['4xl'],
    paddingVertical: spacing.base,
  },
  narrow: { paddingHorizontal: spacing.xl },
  pressed: { opacity: 0.8 },
  texts: { flex: 1 },
  text: { color: INK, ...typography.text.note },
  label: { ...typography.fonts.semiBold.normal, fontSize: typography.fontSizes.subtitle, marginBottom: 3 },
  name: typography.text.heading,
});
