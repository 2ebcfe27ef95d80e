import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';

import { fieldLooks } from '../fieldLooks';
import type { ZANDTextInputProps } from './types';

const { color, cornerRadius, letterSpacing, spacing, typography } = theme;
const height = spacing['4xl'];

export const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.md,
    padding: spacing.md,
    width: '100%',
  },
  fixedHeight: { height },
  readOnly: { alignItems: 'center', minHeight: height, paddingVertical: spacing.md },
  multiline: { alignItems: 'flex-start', maxHeight: 160, minHeight: height, paddingVertical: spacing.md },
  form: {
    alignItems: 'flex-start',
    flexDirection: 'column',
    gap: 0,
    justifyContent: 'center',
    paddingVertical: spacing.sm,
  },
  formWithError: {
    alignItems: 'flex-start',
    flexDirection: 'column',
    gap: spacing.xs,
    justifyContent: 'flex-start',
    minHeight: height,
    paddingVertical: spacing.sm,
  },
  // A value of two lines is higher than other fields are.
  twoLines: { height: 'auto', justifyContent: 'space-between', minHeight: height, paddingVertical: spacing.xs },
  label: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.tertiary,
    fontSize: typography.fontSizes.subtitle,
    includeFontPadding: false,
    letterSpacing: letterSpacing['016'],
  },
  floatingLabel: { width: '70%' },
  floatingText: { lineHeight: typography.fontSizes.base },
  value: {
    ...typography.fonts.regular.normal,
    color: typography.color.default.tertiary,
    flex: 1,
    fontSize: typography.fontSizes.md,
    includeFontPadding: false,
    lineHeight: spacing.lg,
    minWidth: 0, // browsers give a field a width of its own, which would squeeze the icons
    padding: 0,
  },
  /** A press anywhere in the box's height reaches the field. */
  touchArea: { marginVertical: -spacing.md, paddingVertical: spacing.md },
  valueWithFormError: { color: typography.color.default.primary },
  // As wide as its text (zero would be no width at all in browsers), and right before the value.
  prefix: { flex: -1, marginEnd: -spacing.md },
  columns: { alignItems: 'center', flexDirection: 'row', gap: spacing.md, width: '100%' },
  iconColumn: { alignItems: 'center', justifyContent: 'center' },
  textColumn: { flex: 1, gap: spacing.xs },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.md, width: '100%' },
  column: { flex: 1 },
  stretched: { alignSelf: 'stretch' },
  error: { color: color.foreground.system.error },
});

export const hasFormError = ({ variant, uiState, errorMessage }: ZANDTextInputProps): boolean =>
  variant === 'form' && (uiState === 'Error' || Boolean(errorMessage));

/** The outer box: the size first, then what the state draws, then what the kind of field needs. */
export function getBoxStyle(props: ZANDTextInputProps): StyleProp<ViewStyle> {
  const { uiState = 'Default', hasOutline = true, readOnly, multiline, variant, containerStyle } = props;
  const look = fieldLooks[uiState];
  const hasTwoLines = props.numberOfLines === 2;
  const hasError = hasFormError(props);
  const growsWithContent = (readOnly && !hasTwoLines) || hasError || multiline;
  return [
    styles.box,
    !growsWithContent && styles.fixedHeight,
    hasOutline && look.outline,
    look.box,
    hasTwoLines && [look.twoLines?.box, styles.twoLines],
    readOnly && styles.readOnly,
    variant === 'form' && (hasError ? styles.formWithError : styles.form),
    multiline && styles.multiline,
    containerStyle,
  ];
}
