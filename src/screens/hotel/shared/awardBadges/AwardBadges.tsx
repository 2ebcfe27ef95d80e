import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import type { BadgeImage } from '@/content/images/types';

import { HotelAmenitiesIds } from './HotelAmenitiesIds';

const SIZE = 81;
const GAP = theme.spacing.xl;

/** Lines of three; four badges stand two by two. */
const getWidth = (count: number): number => (count === 4 ? 2 * SIZE : 3 * SIZE) + 2 * GAP;

/** What the hotel has won, and the programmes that it belongs to. */
export const AwardBadges = ({ badgeImages }: { badgeImages: readonly BadgeImage[] }) => (
  <View style={[styles.badges, { maxWidth: getWidth(badgeImages.length) }]} testID={HotelAmenitiesIds.awardBadges}>
    {badgeImages.map(({ url, altText }, index) => (
      <ZANDImage
        accessibilityLabel={altText}
        accessible
        contentFit="contain"
        enforceEarlyResizing
        key={index}
        source={url}
        style={styles.badge}
        testID={HotelAmenitiesIds.awardBadge(index)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  badges: { alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: GAP, justifyContent: 'center' },
  badge: { height: SIZE, width: SIZE },
});
