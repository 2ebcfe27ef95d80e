import { useId } from 'react';
import { View } from 'react-native';

import { textFieldRing } from '@/platform/fieldRing/fieldRing';

import { FieldError } from '../FieldError';
import { FieldLabel } from './FieldLabel';
import { getBoxStyle, styles } from './styles';
import type { ZANDTextInputProps } from './types';
import { useFieldProps } from './useFieldProps';
import { ValueRow } from './ValueRow';

/** The field that is typed in. In a form its label takes the placeholder's place, and its error stands under it. */
export function EditableField(props: ZANDTextInputProps) {
  const { ref, label, labelStyle, uiState, variant, value, errorMessage, leftIcon, inputContainerStyle } = props;
  const isForm = variant === 'form';
  const isLabelShown = Boolean(label) && (!isForm || Boolean(value) || uiState === 'Error');
  const id = useId();
  const errorId = isForm && errorMessage ? id : undefined;
  const hasTwoColumns = isForm && Boolean(leftIcon);

  const content = (
    <>
      <FieldLabel isShown={isLabelShown} label={label} labelStyle={labelStyle} uiState={uiState} variant={variant} />
      <ValueRow
        component={props.component}
        field={useFieldProps(props, isLabelShown, errorId)}
        inputRef={ref}
        leftIcon={hasTwoColumns ? undefined : leftIcon}
        multiline={props.multiline}
        prefix={props.prefix}
        rightIcon={props.rightIcon}
        style={hasTwoColumns ? undefined : inputContainerStyle}
        uiState={uiState}
        valueSuffix={props.valueSuffix}
      />
      {errorId && errorMessage && <FieldError id={errorId}>{errorMessage}</FieldError>}
    </>
  );

  return (
    <View {...textFieldRing} style={getBoxStyle(props)} testID={props.testID}>
      {hasTwoColumns ? (
        <View style={styles.columns}>
          <View style={styles.iconColumn}>{leftIcon}</View>
          <View style={[styles.textColumn, inputContainerStyle]}>{content}</View>
        </View>
      ) : isForm ? (
        content
      ) : (
        <View style={[styles.column, props.multiline && styles.stretched]}>{content}</View>
      )}
    </View>
  );
}
