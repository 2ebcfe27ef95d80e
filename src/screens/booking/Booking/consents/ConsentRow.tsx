/*
 * Draws a row with text on the left and a checkbox on the right, the common shape of the consents
 * in this folder. It holds no state: the caller passes isChecked and changes it in onToggle. The
 * text may hold a title, a sentence with links, or both, and can be made to toggle the box too.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { getBrowserStates } from '@/components/forms/browserStates';
import { CheckboxBox } from '@/components/forms/choice/CheckboxBox';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { spacebarPress } from '@/platform/spacebar/spacebarPress';

import { type ConsentParts, ConsentSentence } from './ConsentSentence';

interface ConsentRowProps {
  title?: string;
  sentence?: ConsentParts;
  isChecked: boolean;
  /**
   * Gets no new value; callers that need one work it out from the isChecked they passed.
   */
  onToggle: () => void;
  /** The words check it as well, not only the box. */
  isTextPressable?: boolean;
  hasError?: boolean;
  /**
   * Required, because the box holds no text of its own and the title is hidden from screen
   * readers.
   */
  accessibilityLabel: string;
  accessibilityHint?: string;
  testID?: string;
  titleTestID?: string;
  sentenceTestID?: string;
  checkboxTestID?: string;
}

/** Something to agree to. */
export function ConsentRow({ title, sentence, isChecked, onToggle, ...props }: ConsentRowProps) {
  // Built once and put into one of two wrappers below, so pressable and plain text look the same.
  const text = (
    <>
      {title && (
        <ZANDText accessible={false} style={styles.title} testID={props.titleTestID}>
          {title}
        </ZANDText>
      )}
      {sentence && <ConsentSentence parts={sentence} testID={props.sentenceTestID} />}
    </>
  );
  // Pressable words are neither an accessibility element nor a tab stop, so the checkbox is
  // announced and focused once. Links inside the sentence keep their own press handlers. The
  // checked state is given twice, as accessibilityState and through getBrowserStates, and both
  // must follow isChecked.
  return (
    <View style={styles.row} testID={props.testID}>
      {props.isTextPressable ? (
        <Pressable accessible={false} onPress={onToggle} style={styles.text} tabIndex={-1}>
          {text}
        </Pressable>
      ) : (
        <View style={styles.text}>{text}</View>
      )}
      <Pressable
        accessibilityHint={props.accessibilityHint}
        accessibilityLabel={props.accessibilityLabel}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isChecked }}
        hitSlop={theme.spacing.md}
        onPress={onToggle}
        style={styles.checkbox}
        testID={props.checkboxTestID}
        {...spacebarPress}
        {...getBrowserStates({ checked: isChecked, invalid: Boolean(props.hasError) })}
      >
        <CheckboxBox errorState={props.hasError} selected={isChecked} whiteBackground />
      </Pressable>
    </View>
  );
}

/**
 * May stand below the component, since styles is read only when a row renders, after the module
 * has been evaluated.
 */
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', flexDirection: 'row', gap: spacing.md },
  text: { flex: 1, gap: spacing.xs },
  title: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.subtitle,
    lineHeight: 18,
  },
  checkbox: { marginTop: spacing.xxs },
});
