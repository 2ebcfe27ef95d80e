import { StyleSheet } from 'react-native';

import { ZANDTextInput, type ZANDTextInputProps } from '@/components/forms/textInput/ZANDTextInput';
import { theme } from '@/components/theme/theme';

type SummaryFieldProps = Pick<ZANDTextInputProps, 'label' | 'value' | 'valueSuffix' | 'onPress' | 'testID'>;

/** Tells one part of the search in a line, and opens the screen that changes it. */
export const SummaryField = (props: SummaryFieldProps) => (
  <ZANDTextInput
    hasOutline={false}
    inputContainerStyle={styles.row}
    inputStyle={styles.value}
    numberOfLines={2}
    readOnly
    uiState="Completed"
    {...props}
  />
);

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', gap: 0 },
  value: { flexBasis: 'auto', flexGrow: 0, flexShrink: 1, fontSize: theme.typography.fontSizes.base },
});
