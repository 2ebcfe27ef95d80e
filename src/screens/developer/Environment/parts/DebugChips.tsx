import { Pressable, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { spacebarPress } from '@/platform/spacebar/spacebarPress';

import { ChipFace } from './ChipFace';

export interface DebugChoice {
  label: string;
  /** Read out in place of the label. */
  name?: string;
  isChosen: boolean;
  /**
   * While it is the choice: light grey for none or the default, green for what is on or chosen, orange for what warns or
   * shortens a wait, red for what is off or blocks.
   */
  color: 'lightGrey' | 'green' | 'orange' | 'red';
  choose: () => void;
  testID?: string;
}

interface DebugChipsProps {
  /** What is chosen here, for screen readers. */
  label: string;
  choices: readonly DebugChoice[];
}

export const DebugChips = ({ label, choices }: DebugChipsProps) => (
  <View aria-label={label} role="radiogroup" style={styles.row}>
    {choices.map((choice) => (
      <DebugChip key={choice.label} {...choice} />
    ))}
  </View>
);

function DebugChip({ label, name = label, isChosen, color, choose, testID }: DebugChoice) {
  return (
    <Pressable
      aria-checked={isChosen}
      aria-label={name}
      onPress={choose}
      role="radio"
      style={styles.target}
      testID={testID}
      {...spacebarPress}
    >
      <ChipFace color={isChosen ? color : 'darkGrey'} label={label} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { columnGap: theme.spacing.sm, flexDirection: 'row', flexWrap: 'wrap' },
  // The chips are small, the fingers aren't.
  target: { justifyContent: 'center', minHeight: 44, minWidth: 44 },
});
