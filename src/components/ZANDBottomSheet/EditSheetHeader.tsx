/*
 * Draws the top of a sheet: a cancel button at the start, a clear-all button at the end and a
 * title. The window's width and font scale decide on each render whether the title stands between
 * the buttons or under them. It keeps no state: what a press does comes from the caller's two
 * button records.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink, type ZANDTextLinkProps } from '@/components/ZANDTextLink/ZANDTextLink';

/**
 * Leaves out `containerStyle`, since the header sets the 48-high press area of both buttons
 * itself.
 */
type Button = Pick<ZANDTextLinkProps, 'label' | 'onPress' | 'disabled' | 'testID'>;

interface EditSheetHeaderProps {
  title: string;
  cancel: Button;
  clearAll: Button;
}

/** Where the long words of some languages don't fit between the buttons, the title stands below them. */
const ROOMY_WIDTH = 375;

/** Over choices that count only when they are applied. */
export function EditSheetHeader({ title, cancel, clearAll }: EditSheetHeaderProps) {
  const { width, fontScale } = useWindowDimensions();
  // Larger letters count as a narrower window: 390 wide at font scale 1 gives 390 and is roomy, at
  // scale 1.2 it gives 325 and the title moves below.
  const isRoomy = width / fontScale >= ROOMY_WIDTH;
  // Made once and placed under two opposite conditions, so the header has one title, never two.
  const heading = (
    <ZANDText accessibilityRole="header" style={[styles.title, !isRoomy && styles.titleBelow]}>
      {title}
    </ZANDText>
  );
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.side}>
          <ZANDTextLink containerStyle={styles.button} {...cancel} />
        </View>
        {isRoomy && heading}
        <View style={[styles.side, styles.end]}>
          <ZANDTextLink containerStyle={styles.button} {...clearAll} />
        </View>
      </View>
      {!isRoomy && heading}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: {
    borderBottomColor: color.border.default.subtle,
    borderBottomWidth: 1,
    paddingHorizontal: spacing.base,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  side: { alignItems: 'flex-start', flexGrow: 1 },
  end: { alignItems: 'flex-end' },
  button: { minHeight: 48 },
  title: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.primary,
    flexShrink: 1,
    fontSize: typography.fontSizes.lg,
    textAlign: 'center',
  },
  titleBelow: { paddingBottom: spacing.md },
});
