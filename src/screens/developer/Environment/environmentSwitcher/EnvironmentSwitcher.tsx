/*
 * Lists the environments as a radio group, in the order of the Environments object, and marks the
 * one in the store. A press hands the environment to useSwitchEnvironment, which signs out,
 * changes the setting and resets the rest; the mark moves when the store changes, not on the press
 * itself.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { spacebarPress } from '@/platform/spacebar/spacebarPress';
import { getEnvironmentConfig } from '@/services/environments/environmentConfig';
import { Environments } from '@/services/environments/environments';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

import { DebugText } from '../parts/DebugTexts';
import { useSwitchEnvironment } from './useSwitchEnvironment';

export function EnvironmentSwitcher() {
  const current = useAppSelector(selectEnvironment);
  const switchEnvironment = useSwitchEnvironment();
  return (
    <View aria-label="Environment" role="radiogroup">
      {Object.values(Environments).map((environment) => {
        // The check mark goes into the visible text only. The accessible label stays the bare name
        // and aria-checked carries the state, so a screen reader doesn't read out the emoji.
        const isCurrent = environment === current;
        const { name } = getEnvironmentConfig(environment);
        return (
          <Pressable
            aria-checked={isCurrent}
            aria-label={name}
            key={environment}
            onPress={() => void switchEnvironment(environment)}
            role="radio"
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            {...spacebarPress}
          >
            <DebugText>{isCurrent ? `${name} ✅` : name}</DebugText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: 44 },
  pressed: { backgroundColor: theme.color.background.default.subtle },
});
