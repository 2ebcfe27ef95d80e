/*
 * Lists the perks of one level under its header, with a divider between neighbours. A press on a
 * perk's link comes back here, where the optional callback hears of it first and the address is
 * opened afterwards.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';

import type { PerkItem } from './listPerksCards';
import { Perk } from './Perk';

interface PerksCardBodyProps {
  items: readonly PerkItem[];
  seeDetailsLabel: string;
  /**
   * Gets the item as it is, with its address untrimmed.
   */
  onSeeDetailsPress?: (item: PerkItem) => void;
  testID?: string;
}

/** What a level brings, perk by perk. */
export function PerksCardBody({
  items,
  seeDetailsLabel,
  onSeeDetailsPress,
  testID = 'perks-card',
}: PerksCardBodyProps) {
  const { openLink } = useOpenExternalLink();
  // Trims the address because Perk judges it trimmed too: one with spaces around it still shows a
  // link and has to open. The result of openLink is not awaited.
  const open = (item: PerkItem) => {
    onSeeDetailsPress?.(item);
    if (item.detailsUrl) void openLink(item.detailsUrl.trim());
  };
  return (
    <View style={styles.column}>
      <View style={styles.body} testID={`${testID}-body`}>
        {items.map((item, index) => (
          <Fragment key={index}>
            {index > 0 && <ZANDDivider />}
            <Perk
              item={item}
              onSeeDetailsPress={() => open(item)}
              seeDetailsLabel={seeDetailsLabel}
              seeDetailsTestID={`${testID}-see-details-${index}`}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const { color, cornerRadius, spacing } = theme;

/**
 * Only the lower corners are round, since PerksCardHeader rounds the upper ones. Both use
 * formColumn and the same side padding, which keeps their edges in line.
 */
const styles = StyleSheet.create({
  column: { ...formColumn, paddingBottom: spacing.xl, paddingHorizontal: spacing.base },
  body: {
    backgroundColor: color.background.default.lightest,
    borderBottomLeftRadius: cornerRadius.lg,
    borderBottomRightRadius: cornerRadius.lg,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xs,
  },
});
