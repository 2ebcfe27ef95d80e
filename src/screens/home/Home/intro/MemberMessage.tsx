import { Pressable, StyleSheet, View } from 'react-native';

import { parseUrl } from '@/platform/links/parseUrl';
import { isIconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { BaseOffer } from '@/content/offers/journeyOffer';

import { handleDeepLinkUrl } from '@/deeplinks/handling/handleDeepLinkUrl';

import { HOME_MEMBER_CARD_RADIUS } from '../../shared/hero/heroGeometry';
import { HomeScreenIds } from '../HomeScreenIds';

interface MemberMessageProps {
  offer: BaseOffer;
  /** Of the member's level. */
  color: string;
}

const isWebAddress = (address: string): boolean => /^https?:$/.test(parseUrl(address)?.protocol ?? '');

/** Closes the member's card with a word for this member alone. */
export function MemberMessage({ offer, color }: MemberMessageProps) {
  const address = offer.ctaUrl?.trim() ?? '';
  const canOpen = isWebAddress(address);
  const icon = isIconKey(offer.memberMessageIcon) ? offer.memberMessageIcon : 'information';
  return (
    <Pressable
      accessibilityRole={canOpen ? 'button' : undefined}
      disabled={!canOpen}
      onPress={() => handleDeepLinkUrl(address)}
      style={({ pressed }) => [styles.banner, { backgroundColor: color }, pressed && styles.pressed]}
      testID={HomeScreenIds.memberIntroCardMessage}
    >
      <View style={styles.circle}>
        <ZANDIcons height={20} icon={icon} stroke={color} width={20} />
      </View>
      <ZANDText style={styles.text}>{offer.memberMessage}</ZANDText>
    </Pressable>
  );
}

const { color: colors, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    borderBottomLeftRadius: HOME_MEMBER_CARD_RADIUS,
    borderBottomRightRadius: HOME_MEMBER_CARD_RADIUS,
    flexDirection: 'row',
    gap: spacing.md,
    margin: -spacing.base,
    marginTop: 0,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.md,
  },
  pressed: { opacity: 0.85 },
  circle: {
    alignItems: 'center',
    backgroundColor: colors.background.default.lightest,
    borderRadius: cornerRadius.full,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  text: {
    color: colors.foreground.default.primaryInverted,
    flex: 1,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.lg,
  },
});
