/*
 * Lays out a row of equally wide buttons from a list of actions, each with its own label, colour
 * and handler. The list is the whole interface: a caller leaves an action out to hide its button.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { debugColors } from './debugColors';

export interface DebugAction {
  label: string;
  /** Green for the main action, orange for a copy or for resetting a part, red for resetting or clearing everything. */
  color: 'green' | 'orange' | 'red';
  run: () => void;
  testID?: string;
}

/**
 * The label is also the React key, so two actions in one row mustn't share it. The text gets its
 * colour separately because React Native text doesn't inherit one from the view around it.
 */
export const DebugActions = ({ actions }: { actions: readonly DebugAction[] }) => (
  <View style={styles.row}>
    {actions.map(({ label, color, run, testID }) => (
      <Pressable
        key={label}
        onPress={run}
        role="button"
        style={({ pressed }) => [styles.button, debugColors[color], pressed && styles.pressed]}
        testID={testID}
      >
        <ZANDText style={[styles.label, { color: debugColors[color].color }]}>{label}</ZANDText>
      </Pressable>
    ))}
  </View>
);

const { cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  button: {
    alignItems: 'center',
    borderRadius: cornerRadius.md,
    flex: 1,
    justifyContent: 'center',
    minHeight: 44,
    padding: spacing.sm,
  },
  pressed: { opacity: 0.7 },
  label: { ...typography.fonts.semiBold.normal, fontSize: typography.fontSizes.md, textAlign: 'center' },
});
