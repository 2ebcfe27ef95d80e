/*
 * Lays out navigation tiles in one row, in the order given.
 */
import { StyleSheet, View } from 'react-native';

import { NavigationTile, type NavigationTileData } from './NavigationTile';

interface AccountNavigationTilesProps {
  /**
   * Their ids serve as React keys, so they must differ within a row.
   */
  tiles: readonly NavigationTileData[];
  testID?: string;
}

/** Short ways on, side by side. */
export const AccountNavigationTiles = ({ tiles, testID = 'account-navigation-tiles' }: AccountNavigationTilesProps) => (
  <View style={styles.row} testID={testID}>
    {tiles.map((tile) => (
      <NavigationTile key={tile.id} tile={tile} />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-evenly' } });
