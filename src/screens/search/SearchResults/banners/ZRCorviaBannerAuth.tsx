import { Pressable, StyleSheet } from 'react-native';

import { CorviaIcon } from '@/components/icons/CorviaIcon';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { type BannerLink, useBannerPress } from './useBannerPress';
import { ZRCorviaBannerIds } from './ZRCorviaBannerIds';

/** The subscription's slim banner for members. */
export function ZRCorviaBannerAuth({ content }: { content: BannerLink }) {
  const press = useBannerPress(content);
  return (
    <Pressable
      accessibilityRole="link"
      onPress={press}
      style={styles.banner}
      testID={ZRCorviaBannerIds.zrCorviaBannerAuth}
    >
      <CorviaIcon height={20} width={20} />
      <ZANDText style={styles.title} testID={ZRCorviaBannerIds.zrCorviaBannerAuthTitle}>
        {content.title}
      </ZANDText>
    </Pressable>
  );
}

const { color, cornerRadius, spacing, typography } = theme;
const LIGHT = color.background.default.lightest;

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    backgroundColor: color.background.brand.primary,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.sm,
    justifyContent: 'center',
    marginHorizontal: spacing.sm, // as far in as the cards
    marginTop: spacing.sm,
    padding: spacing.md,
  },
  title: { ...typography.text.labelLarge, color: LIGHT, flexShrink: 1 },
});
