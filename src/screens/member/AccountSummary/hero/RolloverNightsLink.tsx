import { Pressable, StyleSheet } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { AccountHeroIds } from './AccountHeroIds';

const WHITE = theme.color.foreground.default.primaryInverted;

/** How many nights count for next year, and what that means. */
export function RolloverNightsLink({ count, onPress }: { count: number; onPress: () => void }) {
  const { t } = useLocale();
  const form = count === 1 ? 'Singular' : 'Plural';
  return (
    <Pressable
      accessibilityLabel={t('account.hero.topTier.rolloverNightsAccessibility', { count })}
      accessibilityRole="button"
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      testID={AccountHeroIds.rolloverNightsButton}
    >
      <ZANDText style={styles.text} testID={AccountHeroIds.rolloverNights}>
        {t(`account.hero.topTier.rolloverNightsLink${form}`, { count })}
      </ZANDText>
      <ZANDIcons height={12} icon="chevronDown" stroke={WHITE} width={12} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  link: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.xs },
  pressed: { opacity: 0.7 },
  text: {
    ...theme.typography.fonts.semiBold.normal,
    color: WHITE,
    fontSize: theme.typography.fontSizes.md,
    lineHeight: 18,
  },
});
