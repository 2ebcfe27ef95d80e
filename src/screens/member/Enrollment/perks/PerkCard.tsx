import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRenderHtmlText } from '@/components/htmlText/useRenderHtmlText';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { toPlainText } from '@/content/markup/toPlainText';
import type { MembershipPerk } from '@/content/types';

const ICON_SIZE = 32;

export function PerkCard({ perk }: { perk: MembershipPerk }) {
  const renderHtmlText = useRenderHtmlText();
  return (
    <View
      accessibilityLabel={`${perk.title}: ${toPlainText(perk.description)}`}
      accessible
      role="listitem"
      style={styles.card}
    >
      <PerkIcon image={perk.image} title={perk.title} />
      <View style={styles.texts}>
        <ZANDText style={styles.title}>{perk.title}</ZANDText>
        <ZANDText style={styles.description}>
          {renderHtmlText(perk.description, styles.description, styles.link)}
        </ZANDText>
      </View>
    </View>
  );
}

/** A star stands in for a picture that is missing or broken. */
function PerkIcon({ image, title }: Pick<MembershipPerk, 'image' | 'title'>) {
  const [hasFailed, setHasFailed] = useState(false);
  if (!image || hasFailed) {
    return (
      <ZANDIcons
        fill={color.foreground.brand.primary}
        height={ICON_SIZE}
        icon="star"
        testID="perk-star"
        width={ICON_SIZE}
      />
    );
  }
  return (
    <ZANDImage
      accessibilityIgnoresInvertColors
      accessibilityLabel={title}
      contentFit="contain"
      onImageError={() => setHasFailed(true)}
      source={image}
      style={styles.icon}
      testID="perk-image"
    />
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.md,
    borderWidth: 1,
    flexDirection: 'row',
    flexGrow: 1, // as high as its neighbours
    gap: spacing.md,
    padding: spacing.base,
  },
  icon: { height: ICON_SIZE, width: ICON_SIZE },
  texts: { flex: 1, gap: spacing.xs },
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  description: { color: color.foreground.default.secondary, ...typography.text.note },
  link: { ...typography.fonts.semiBold.normal, color: color.foreground.brand.link },
});
