/*
 * Lays out one section of the page in a single column: description, price table, notes, then the
 * buttons. The texts and handlers come ready-made from the section's props, and nothing here asks
 * whether the guest is signed in. The section's testID is handed on, and each part adds its own
 * ending to it.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton, type ZANDButtonProps } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { SectionNotes } from './SectionNotes';
import { TierTable } from './TierTable';
import type { RedeemSectionProps } from './useRedeemSectionProps';

/** What nights cost in points, what to know about them, and how to book one. */
export function SectionContentCardBody(section: Omit<RedeemSectionProps, 'title'>) {
  // SectionNotes gets the whole section below and picks what it needs. The row of buttons is left
  // out when both calls to action are missing, so the column's gap leaves no empty space for it.
  const { description, sectionHeading, tiers, primaryCta, secondaryCta, testID } = section;
  return (
    <View style={styles.body} testID={testID}>
      <View style={styles.column}>
        <ZANDText style={styles.description}>{description}</ZANDText>
        <TierTable heading={sectionHeading} testID={testID} tiers={tiers} />
        <SectionNotes {...section} />
        {(primaryCta || secondaryCta) && (
          <View style={styles.buttons}>
            {primaryCta && <SectionButton {...primaryCta} testID={`${testID}-book-now`} />}
            {secondaryCta && <SectionButton {...secondaryCta} testID={`${testID}-call-to-book`} />}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The look is set after the spread, and the type lets callers give only a label, a handler and a
 * testID, so both buttons stay alike.
 */
const SectionButton = (props: Pick<ZANDButtonProps, 'label' | 'onPress' | 'testID'>) => (
  <ZANDButton {...props} style={styles.button} textStyle={styles.buttonLabel} variant="secondary" />
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  body: {
    backgroundColor: color.background.default.lightest,
    paddingBottom: spacing['2xl'],
  },
  column: { ...formColumn, gap: spacing.xl, paddingHorizontal: spacing.base },
  description: { color: color.foreground.default.secondary, ...typography.text.body },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
  // One below the other on the narrowest phones.
  button: { flexBasis: 150, flexGrow: 1, minHeight: 44, paddingHorizontal: spacing.sm, width: 'auto' },
  buttonLabel: { fontSize: typography.fontSizes.base },
});
