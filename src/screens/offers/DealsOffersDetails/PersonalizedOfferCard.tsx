import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { type BaseOffer, getOfferTitle } from '@/content/offers/journeyOffer';

export const PersonalizedOfferCard = ({ data }: { data: BaseOffer }) => (
  <View style={styles.panel}>
    {data.eyebrow ? <ZANDText style={styles.eyebrow}>{data.eyebrow}</ZANDText> : null}
    <ZANDText accessibilityRole="header" numberOfLines={2} style={styles.title}>
      {getOfferTitle(data)}
    </ZANDText>
  </View>
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  panel: { ...formColumn, gap: spacing.sm, padding: spacing.xl },
  eyebrow: {
    ...typography.text.labelSmall,
    color: color.foreground.default.secondary,
    textTransform: 'uppercase',
  },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes['4xxl'],
    lineHeight: 34,
  },
});
