import type { Ref } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import type { BoundProps, FieldHandle } from '@/components/forms/fields/useTextField';
import type { ZANDTextInputProps } from '@/components/forms/textInput/ZANDTextInput';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';

import { CurrentLocation } from './CurrentLocation';
import { OwnPlaces } from './OwnPlaces';
import { Predictions } from './Predictions';
import type { SelectDestination } from './types';
import { isLongEnough } from './useGetGooglePlaces';

type DestinationFieldProps = BoundProps<ZANDTextInputProps> & {
  ref?: Ref<FieldHandle>;
  onSelectDestination: SelectDestination;
};

/** The text of the search, and under it the places that it may mean: the member's own until something is typed. */
export function DestinationField({ onSelectDestination, ...props }: DestinationFieldProps) {
  const text = useWatch<Record<string, string>>({ name: props.name }) ?? '';
  return (
    <View style={styles.column}>
      <ZANDForm.Input
        {...props}
        containerStyle={styles.field}
        hasOutline={false}
        inputStyle={styles.text}
        returnKeyType="search"
      />
      <CurrentLocation onSelectDestination={onSelectDestination} />
      {text === '' && <OwnPlaces onSelectDestination={onSelectDestination} />}
      {isLongEnough(text) && <Predictions onSelectDestination={onSelectDestination} text={text} />}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { ...formColumn, flex: 1, paddingHorizontal: spacing.base, paddingTop: spacing.sm },
  field: { backgroundColor: color.background.default.subtle, marginBottom: spacing.sm },
  text: { color: color.foreground.default.primary, fontSize: typography.fontSizes.lg },
});
