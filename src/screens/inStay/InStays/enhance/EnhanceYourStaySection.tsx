/*
 * Draws a heading and one card for each entry, in the order given. It doesn't choose the offers;
 * it only turns an entry's empty fields into what the shared card takes. The heading shows even
 * when the list is empty.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { getImageSource } from '@/content/images/getImageSource';
import { useLocale } from '@/content/useLocale';
import { RewardsOptionCard } from '@/screens/rewards/shared/blocks/RewardsOptionCard';

export interface EnhanceYourStayCardProps {
  key: string;
  title: string;
  description: string;
  /**
   * Null and an empty text both mean a card without a picture.
   */
  imageUri: string | null;
  /**
   * The button needs this label and onCtaPress; with only one of them it isn't drawn.
   */
  ctaLabel: string | null;
  onPress: () => void;
  onCtaPress?: () => void;
}

interface EnhanceYourStaySectionProps {
  cards: readonly EnhanceYourStayCardProps[];
  /**
   * Cards are numbered by their position, not their key: "x" gives "x-card-0" and "x-card-1", and
   * a card that drops out moves the later numbers up. Without it the cards get no id either.
   */
  testID?: string;
}

/** What the hotel and its partners offer during the stay. */
export function EnhanceYourStaySection({ cards, testID }: EnhanceYourStaySectionProps) {
  const { t } = useLocale();
  return (
    <View style={styles.section} testID={testID}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {t('stays.inStays.enhanceYourStay.title')}
      </ZANDText>
      {cards.map(({ key, title, description, imageUri, ctaLabel, onPress, onCtaPress }, index) => (
        <RewardsOptionCard
          centerContent
          ctaLabel={ctaLabel ?? ''}
          description={description}
          imageHeight={78}
          imageSource={imageUri ? getImageSource(imageUri) : undefined}
          key={key}
          onCardPress={onPress}
          onCtaPress={onCtaPress}
          showCta={Boolean(ctaLabel && onCtaPress)}
          testID={testID && `${testID}-card-${index}`}
          title={title}
        />
      ))}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The shared column is spread first, so the paddings here override any that it sets.
 */
const styles = StyleSheet.create({
  section: { ...formColumn, paddingHorizontal: spacing.md, paddingTop: spacing.xl },
  title: {
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.xxl,
    lineHeight: 26,
    marginBottom: spacing.md,
  },
});
