import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { ZANDButton, type ZANDButtonProps } from '@/components/ZANDButton/ZANDButton';

import { formColumn } from './formColumn';

/** The button that applies a screen's choices stays in reach while the choices scroll. */
export function FormFooter(props: Pick<ZANDButtonProps, 'disabled' | 'label' | 'onPress' | 'testID'>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + theme.spacing.md }]}>
      <View style={styles.column}>
        <ZANDButton {...props} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...theme.shadows.applyButton,
    backgroundColor: theme.color.background.default.lightest,
    paddingTop: theme.spacing.md,
  },
  column: { ...formColumn, paddingHorizontal: theme.spacing.md },
});
