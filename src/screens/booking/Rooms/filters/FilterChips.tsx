/*
 * Draws a sideways scrolling row with a chip for each entry of roomFilters. It keeps no state: the
 * chosen ids come in as props, and a press goes out through onPress.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDPill } from '@/components/ZANDPill/ZANDPill';
import { useLocale } from '@/content/useLocale';
import { swipedRow } from '@/platform/swipe/swipeStyles';

import { type RoomFilter, type RoomFilterId, roomFilters } from './roomFilters';

interface FilterChipsProps {
  chosen: readonly RoomFilterId[];
  /**
   * Gets the whole filter and not just its id, so the handler has its label and its bed rule at
   * hand.
   */
  onPress: (filter: RoomFilter) => void;
}

/** Narrows the rooms to those that the guest can use. */
export function FilterChips({ chosen, onPress }: FilterChipsProps) {
  const { t } = useLocale();
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.section}
    >
      {roomFilters.map((filter) => {
        // Decides both the selected state and the text style. textOff comes last in the style
        // array, so while a chip is off its font and colour override the body text.
        const isOn = chosen.includes(filter.id);
        return (
          <ZANDPill
            backgroundColor={color.background.default.lightest}
            borderRadius={CHIP_RADIUS}
            key={filter.id}
            label={t(`book.roomsAndRates.${filter.label}`)}
            onPress={() => onPress(filter)}
            selected={isOn}
            style={styles.chip}
            testID={`room-filter-${filter.id}`}
            textStyle={[styles.text, !isOn && styles.textOff]}
          />
        );
      })}
    </ScrollView>
  );
}

/**
 * The component above uses these only when it renders, after the module has been evaluated. The
 * styles below read them at once, so this line must stay before them.
 */
const { color, spacing, typography } = theme;
const CHIP_RADIUS = 20;

/**
 * A ScrollView grows and shrinks by default; both are set to zero here so that the row keeps the
 * height of its chips and leaves the rest to the rooms.
 */
const styles = StyleSheet.create({
  section: {
    backgroundColor: color.background.default.lightest,
    borderBottomWidth: 1,
    borderColor: color.border.default.subtle,
    borderTopWidth: 1,
    flexGrow: 0,
    flexShrink: 0,
    ...swipedRow,
  },
  content: { gap: spacing.sm, paddingHorizontal: spacing.base, paddingVertical: spacing.md },
  chip: { opacity: 1, paddingHorizontal: spacing.md, paddingVertical: spacing.xs },
  text: typography.text.body,
  textOff: { ...typography.fonts.regular.normal, color: color.foreground.default.primary },
});
