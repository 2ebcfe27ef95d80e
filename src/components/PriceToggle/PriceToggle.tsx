import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/content/useLocale';

import { PriceToggleIds } from './PriceToggleIds';
import { PriceToggleTab } from './PriceToggleTab';

export interface PriceToggleProps {
  bookWithPoints: boolean;
  /** Refuses the choice by returning false; the toggle then stays as it is. */
  onSelectBookWithPoints: (bookWithPoints: boolean) => boolean | void;
  showPointsTab?: boolean;
  isPointsDisabled?: boolean;
}

/** Shows what hotels or rooms cost in money or in points. */
export function PriceToggle({
  bookWithPoints,
  onSelectBookWithPoints,
  showPointsTab = true,
  isPointsDisabled = false,
}: PriceToggleProps) {
  const { t } = useLocale();
  const [given, setGiven] = useState(bookWithPoints);
  const [selected, setSelected] = useState(bookWithPoints);
  if (given !== bookWithPoints) {
    setGiven(bookWithPoints);
    setSelected(bookWithPoints);
  }

  const select = (value: boolean) => {
    if (value !== selected && onSelectBookWithPoints(value) !== false) setSelected(value);
  };
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      <PriceToggleTab
        isSelected={!selected}
        label={t('book.search.price')}
        onPress={() => select(false)}
        testID={PriceToggleIds.priceTab}
      />
      {showPointsTab && (
        <PriceToggleTab
          isDisabled={isPointsDisabled}
          isSelected={selected}
          label={t('book.search.points')}
          onPress={() => select(true)}
          testID={PriceToggleIds.pointsTab}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ tabs: { flexDirection: 'row' } });
