import { StyleSheet, View } from 'react-native';

import { createPropertyOverviewLinkClickDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { Badge } from '@/components/Badge/Badge';
import { Card } from '@/components/Card/Card';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import { HotelInfoCardIds } from './HotelInfoCardIds';
import { RatingRow } from './RatingRow';

interface HotelInfoCardProps {
  hotelName: string;
  hotelRating: number;
  /** Missing while it loads. */
  ratingCount?: number;
  stayDates: string;
  badges?: readonly string[];
  showEditDates: boolean;
  onEditDatesPress?: () => void;
  onReviewPress?: () => void;
}

/** Who the hotel is, for which dates the page speaks, and what guests think of it. */
export function HotelInfoCard(props: HotelInfoCardProps) {
  const { hotelName, stayDates, badges = [], showEditDates, onEditDatesPress } = props;
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const editDates = () => {
    dispatchEvent(
      createPropertyOverviewLinkClickDataEvent(hotelName, Screens.Calendar, EDIT_DATES, 'Hotel Overview Card'),
    );
    onEditDatesPress?.();
  };
  return (
    <Card containerStyle={styles.card}>
      {badges.length > 0 && (
        <View style={styles.badges}>
          {badges.map((text) => (
            <Badge key={text} testID={HotelInfoCardIds.propertyAttributeBadge(text)} text={text} />
          ))}
        </View>
      )}
      <View style={styles.dates}>
        <ZANDText style={styles.stay} testID={HotelInfoCardIds.stayDates}>
          {stayDates}
        </ZANDText>
        {showEditDates && (
          <ZANDTextLink
            containerStyle={styles.edit}
            label={t('components.hotelInfoCard.editDates')}
            onPress={editDates}
            testID={HotelInfoCardIds.editDates}
            variant="secondaryActionLink"
          />
        )}
      </View>
      <ZANDText accessibilityRole="header" style={styles.name} testID={HotelInfoCardIds.hotelName}>
        {hotelName}
      </ZANDText>
      <RatingRow count={props.ratingCount} onPress={props.onReviewPress} rating={props.hotelRating} />
    </Card>
  );
}

/** Reports know the link by its English text. */
const EDIT_DATES = 'Edit Dates';

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: { paddingTop: spacing.xl },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
  dates: {
    alignItems: 'center',
    columnGap: spacing.md,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    minHeight: typography.fontSizes.xl,
  },
  stay: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.md,
    lineHeight: 18,
  },
  // Larger to touch than to see.
  edit: { marginVertical: -13, minHeight: 44 },
  name: { color: color.foreground.default.primary, fontSize: typography.fontSizes['1xxl'], lineHeight: 28 },
});
