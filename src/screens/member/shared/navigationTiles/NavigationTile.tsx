/*
 * Draws one round button with a picture and a label of up to two lines, and defines the data that
 * describes it. The whole tile is handed on to `TileIcon`, which picks the picture; the press, the
 * label and the test id are handled here.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { TileIcon } from './TileIcon';

export interface NavigationTileData {
  /**
   * Does more than identify: it is the key in the row, part of the default test id, and the name
   * by which `TileIcon` finds a built-in drawing.
   */
  id: string;
  label: string;
  onPress: () => void;
  /** A picture's address, which wins over a built-in picture. */
  iconUri?: string;
  /**
   * A number, as React Native gives for a bundled image; used when `iconUri` is missing or empty.
   */
  iconSource?: number;
  /** For tiles that have neither a picture nor a drawing of their own. */
  iconName?: IconKey;
  /**
   * Without one, a tile with the id 'earn' is found as 'navigation-tile-earn'.
   */
  testID?: string;
}

/**
 * The children are a function so that the circle alone, not the whole tile, changes colour while
 * pressed.
 */
export const NavigationTile = ({ tile }: { tile: NavigationTileData }) => (
  <Pressable
    accessibilityLabel={tile.label}
    accessibilityRole="button"
    onPress={tile.onPress}
    style={styles.tile}
    testID={tile.testID ?? `navigation-tile-${tile.id}`}
  >
    {({ pressed }) => (
      <>
        <View style={[styles.circle, pressed && styles.pressed]}>
          <TileIcon {...tile} />
        </View>
        <ZANDText numberOfLines={2} style={styles.label}>
          {tile.label}
        </ZANDText>
      </>
    )}
  </Pressable>
);

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  tile: { alignItems: 'center', flex: 1, gap: spacing.sm },
  circle: {
    alignItems: 'center',
    backgroundColor: color.container.default.lightest,
    borderColor: color.border.default.subtle,
    borderRadius: cornerRadius.full,
    borderWidth: 1,
    height: 48,
    justifyContent: 'center',
    width: 48,
  },
  pressed: { backgroundColor: color.container.default.midtonePressed },
  label: {
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes.subtitle,
    lineHeight: typography.fontSizes.xl,
    textAlign: 'center',
  },
});
