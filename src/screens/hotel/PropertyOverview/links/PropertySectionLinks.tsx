/*
 * Draws a card of rows that lead on from the hotel page, one for each section whose flag is set.
 * The rows are first described as data, then filtered, then mapped to views, so the order of the
 * array is the order on the screen. The amenities and policies rows report a click and navigate
 * from here, while the reviews row hands its press to the caller.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { createPropertyOverviewLinkClickDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { Card } from '@/components/Card/Card';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

interface PropertySectionLinksProps {
  hasAmenities: boolean;
  hasReviews: boolean;
  hasHotelnPolicies: boolean;
  /**
   * The reviews row passes its press straight to this, so the click event and the navigation below
   * are not part of it.
   */
  onReviewPress?: () => void;
}

/** The ways on from the end of a hotel's page. */
export function PropertySectionLinks(props: PropertySectionLinksProps) {
  const { hasAmenities, hasReviews, hasHotelnPolicies, onReviewPress } = props;
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  // Called while rendering, it returns the handler that a row runs when pressed. The event goes
  // out before the navigation. Its link text is fixed English, unlike the translated title on the
  // row, so what is reported doesn't change with the guest's language.
  const open = (screen: typeof Screens.Amenities | typeof Screens.HotelPolicies, linkText: string) => () => {
    dispatchEvent(createPropertyOverviewLinkClickDataEvent(screen, screen, linkText, 'Property Details Page'));
    navigation.navigate(screen);
  };
  // Filtering comes before the mapping, so the index counts visible rows only. With reviews and
  // policies alone, reviews gets index 0 and no line above it, and policies gets index 1 and a
  // line.
  const links = [
    {
      key: 'amenities',
      title: 'book.propertyOverview.allAmenities',
      isShown: hasAmenities,
      onPress: open(Screens.Amenities, 'All Amenities'),
    },
    { key: 'reviews', title: 'book.reviews.title', isShown: hasReviews, onPress: onReviewPress },
    {
      key: 'policies',
      title: 'book.propertyOverview.hotelAndPetPolicies',
      isShown: hasHotelnPolicies,
      onPress: open(Screens.HotelPolicies, 'Hotel & Pet Policies'),
    },
  ].filter(({ isShown }) => isShown);
  // Without this, a hotel with none of the sections would get an empty card.
  if (links.length === 0) return null;
  return (
    <Card containerStyle={styles.card}>
      {links.map(({ key, title, onPress }, index) => (
        <View key={key} style={index > 0 && styles.line} testID={PropertyOverviewIds.propertySectionLink(key)}>
          <Pressable
            accessibilityRole="button"
            onPress={onPress}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <ZANDText style={styles.title}>{t(title)}</ZANDText>
            <ZANDIcons height={16} icon="chevronRight" stroke={theme.color.foreground.brand.primary} width={16} />
          </Pressable>
        </View>
      ))}
    </Card>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: { gap: 0, paddingVertical: 0 },
  line: { borderTopColor: color.border.default.subtle, borderTopWidth: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.md, minHeight: 56 },
  pressed: { opacity: 0.7 },
  title: {
    ...typography.text.label,
    color: color.foreground.default.primary,
    flex: 1,
  },
});
