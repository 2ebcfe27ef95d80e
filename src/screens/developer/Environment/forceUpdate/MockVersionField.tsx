/*
 * A controlled text field for the mock version, with a clear button beside it when there is
 * something to clear. It owns no state: each keystroke goes out through type, and commit reports
 * that the tester is done.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { TEST_IDS } from '@/components/testIds';
import { theme } from '@/components/theme/theme';
import { getAppVersion } from '@/platform/appInfo/appInfo';

import { ChipFace } from '../parts/ChipFace';
import { DebugLabel } from '../parts/DebugTexts';

interface MockVersionFieldProps {
  value: string;
  type: (text: string) => void;
  /**
   * May run twice for one entry, on submit and again on the blur that follows, so it has to be
   * harmless when nothing is pending.
   */
  commit: () => void;
  /** Only where there is a version to clear. */
  clear?: () => void;
}

/**
 * Shared by the visible label, the field's accessible name and the clear button's name, so a
 * change here also affects how tests find them.
 */
const LABEL = 'Mock App Version';

export const MockVersionField = ({ value, type, commit, clear }: MockVersionFieldProps) => (
  <>
    <DebugLabel>{LABEL}</DebugLabel>
    <View style={styles.row}>
      <View style={styles.field}>
        <ZANDTextInput
          accessibilityLabel={LABEL}
          autoCapitalize="none"
          autoCorrect={false}
          onBlur={commit}
          onChangeText={type}
          onSubmitEditing={commit}
          placeholder={getAppVersion() ?? '0.0.0'}
          testID={TEST_IDS.environment_screen_force_update_mock_version}
          uiState={value ? 'Completed' : 'Default'}
          value={value}
        />
      </View>
      {clear && (
        <Pressable aria-label={`Clear ${LABEL}`} onPress={clear} role="button" style={styles.clear}>
          <ChipFace color="darkGrey" label="Clear" />
        </Pressable>
      )}
    </View>
  </>
);

/**
 * The clear area is held to at least 44 by 44, however small the chip inside it is.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.sm },
  field: { flex: 1 },
  clear: { justifyContent: 'center', minHeight: 44, minWidth: 44 },
});
