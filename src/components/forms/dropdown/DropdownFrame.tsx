import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { FieldError } from '../FieldError';
import { fieldLooks } from '../fieldLooks';
import type { ZANDDropdownProps } from './types';
import type { DropdownField } from './useDropdownField';

interface DropdownFrameProps {
  props: ZANDDropdownProps;
  field: DropdownField;
  errorId: string;
  onChevronPress: () => void;
  /** Lies over the column, so that a press anywhere in it is a press on the field. */
  children?: ReactNode;
}

/** What the field looks like: label, value and error, and the chevron at the end. */
export function DropdownFrame({ props, field, errorId, onChevronPress, children }: DropdownFrameProps) {
  const { uiState = 'Default', readOnly = false, errorMessage } = props;
  const textColor = field.selected ? undefined : fieldLooks[uiState].textColor;
  return (
    <>
      <View style={styles.column}>
        {field.isLabelShown && (
          <ZANDText style={[styles.label, props.labelStyle, uiState === 'Error' && styles.labelWithError]}>
            {props.label}
          </ZANDText>
        )}
        <View style={[styles.row, props.inputContainerStyle]}>
          {props.leftIcon}
          <ZANDText
            numberOfLines={1}
            style={[styles.value, props.inputStyle, textColor && { color: textColor }, readOnly && styles.readOnly]}
            testID={props.selectedValueTestID}
          >
            {field.displayText}
          </ZANDText>
        </View>
        {Boolean(errorMessage) && <FieldError id={errorId}>{errorMessage ?? ''}</FieldError>}
        {children}
      </View>
      {!readOnly && (
        <Pressable aria-hidden onPress={onChevronPress} tabIndex={-1} testID="dropdown-chevron">
          <ZANDIcons
            height={20}
            icon="chevronDown"
            stroke={props.chevronColor ?? theme.color.foreground.default.tertiary}
            width={20}
          />
        </Pressable>
      )}
    </>
  );
}

const { color, cornerRadius, letterSpacing, spacing, typography } = theme;

/** The box, in the order in which its layers win. It grows for a message. */
export function getDropdownStyle(props: ZANDDropdownProps): StyleProp<ViewStyle> {
  const { uiState = 'Default', hasOutline = true, errorMessage, containerStyle } = props;
  const { outline, box } = fieldLooks[uiState];
  const canGrow = uiState === 'Error' || Boolean(errorMessage);
  return [styles.box, canGrow ? styles.growing : styles.fixed, hasOutline && outline, box, containerStyle];
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    width: '100%',
  },
  fixed: { height: spacing['4xl'] },
  growing: { minHeight: spacing['4xl'], paddingVertical: spacing.sm },
  column: { alignSelf: 'stretch', flex: 1, gap: spacing.sm, justifyContent: 'center' },
  label: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.tertiary,
    fontSize: typography.fontSizes.subtitle,
    letterSpacing: letterSpacing['016'],
    marginBottom: -spacing.sm,
  },
  labelWithError: { color: color.foreground.system.error },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  value: { flex: 1, color: typography.color.default.tertiary, fontSize: typography.fontSizes.md },
  readOnly: { color: color.foreground.default.disabled },
});
