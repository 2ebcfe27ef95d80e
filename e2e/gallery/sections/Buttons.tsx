/*
 * Shows buttons, links and badges in their variants, each group under a name. The three text
 * variants run through one loop, so they all get the same examples: full width, disabled, narrow
 * and of a set width. Presses lead nowhere, as only looks and accessibility matter here.
 */
import { StyleSheet, View } from 'react-native';

import { Badge } from '@/components/Badge/Badge';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';

import { State } from '../State';

/**
 * Handed over so that a component counts as pressable; the first badge goes without it to show the
 * plain kind.
 */
const ignore = () => undefined;

/**
 * Icon buttons have no text to be read out, so each needs an `accessibilityLabel`; without one the
 * accessibility check of this section would fail.
 */
export function Buttons() {
  return (
    <>
      {(['primary', 'secondary', 'tertiary'] as const).map((variant) => (
        <State key={variant} name={variant} style={styles.column}>
          <ZANDButton label="Book now" onPress={ignore} variant={variant} />
          <ZANDButton disabled label="Not available" variant={variant} />
          <View style={styles.row}>
            <ZANDButton fullWidth={false} label="Narrow" onPress={ignore} style={styles.padded} variant={variant} />
            <ZANDButton label="160 wide" onPress={ignore} style={styles.wide} variant={variant} />
          </View>
        </State>
      ))}
      <State name="icon" style={styles.row}>
        <ZANDButton accessibilityLabel="Add to wishlist" onPress={ignore} variant="icon">
          <ZANDIcons icon="heart" />
        </ZANDButton>
        <ZANDButton accessibilityLabel="Close" onPress={ignore} variant="icon">
          <ZANDIcons icon="closeAlt" />
        </ZANDButton>
      </State>
      <State name="Links" style={styles.row}>
        <ZANDTextLink label="See all hotels" onPress={ignore} />
        <ZANDTextLink label="View details" onPress={ignore} variant="secondaryActionLink" />
        <ZANDTextLink disabled label="Disabled" />
      </State>
      <State name="Badges" style={styles.row}>
        <Badge text="Free breakfast" />
        <Badge onPress={ignore} text="Gold" />
        <Badge onPress={ignore} text="Wishlist">
          <ZANDIcons height={12} icon="heart" width={12} />
        </Badge>
      </State>
    </>
  );
}

/**
 * `row` wraps, which keeps the examples within a screen of 320 points. The label "160 wide"
 * repeats the width set in `wide`.
 */
const styles = StyleSheet.create({
  column: { gap: theme.spacing.md },
  row: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing.base },
  padded: { paddingHorizontal: theme.spacing.xl },
  wide: { width: 160 },
});
