/*
 * Draws one amenity as a small icon with its name. The icon is either a drawing from the app,
 * found by the amenity's icon id, or a character from the icon font.
 */
import { StyleSheet, View } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { getUnicodeCharacter } from '@/components/richText/getUnicodeCharacter';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import type { HotelAmenity } from '@/store/types/selection';

import { HotelAmenitiesIds } from '../../shared/awardBadges/HotelAmenitiesIds';

/**
 * Sizes both the drawing and its box; the font character follows the theme's text size instead.
 */
const ICON_SIZE = 12;

/** The content platform's icons that the app has a drawing for. The icon font has the others. */
const amenityIconIdToZANDKey = new Map<string | undefined, IconKey>([
  ['food-breakfast', 'cutlery'],
  ['wheelchair', 'wheelchair'],
  ['bed', 'bed'],
  ['hotel', 'hotel'],
]);

interface AmenitiesCellProps {
  amenity: HotelAmenity;
  /**
   * Serves the test ids only.
   */
  index: number;
}

/**
 * An id that is undefined or not in the map finds no drawing and leads to the font. That character
 * is derived from the English name, not from the translated one that is shown. Both kinds of icon
 * are hidden from screen readers, as the name beside them says the same.
 */
export function AmenitiesCell({ amenity: { name, nameEn, iconId }, index }: AmenitiesCellProps) {
  const icon = amenityIconIdToZANDKey.get(iconId);
  return (
    <View style={styles.cell} testID={HotelAmenitiesIds.amenityCell(index)}>
      {icon ? (
        <View aria-hidden style={styles.iconBox} testID={HotelAmenitiesIds.amenityCellIcon(index)}>
          <ZANDIcons height={ICON_SIZE} icon={icon} width={ICON_SIZE} />
        </View>
      ) : (
        <ZANDText aria-hidden style={styles.glyph} testID={HotelAmenitiesIds.amenityCellIcon(index)}>
          {getUnicodeCharacter(nameEn)}
        </ZANDText>
      )}
      <ZANDText style={styles.name} testID={HotelAmenitiesIds.amenityCellText(index)}>
        {name}
      </ZANDText>
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * In a row 300 wide with a gap of 20, two cells start at 120 each and may grow to 141. Starting at
 * 47% they would need 302 and wrap.
 */
const styles = StyleSheet.create({
  // Two in a row also where the gap is more than the rest of the width.
  cell: { alignItems: 'center', flexBasis: '40%', flexDirection: 'row', flexGrow: 1, gap: spacing.xs, maxWidth: '47%' },
  iconBox: { alignItems: 'center', height: ICON_SIZE, justifyContent: 'center', width: ICON_SIZE },
  glyph: {
    color: color.foreground.default.secondary,
    fontFamily: 'amenity_icon_font',
    fontSize: typography.fontSizes.md,
  },
  name: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.sm, maxWidth: '90%' },
});
