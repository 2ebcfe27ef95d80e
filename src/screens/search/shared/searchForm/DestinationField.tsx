/*
 * Shows the chosen place in a read-only input, or a placeholder where there is none. Nothing is
 * typed here; the caller supplies `onPress` and with it the way to the search for places.
 */
import { StyleSheet } from 'react-native';

import { BookIds } from '@/booking/criteria/BookIds';
import { ZANDTextInput, type ZANDTextInputProps } from '@/components/forms/textInput/ZANDTextInput';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

/**
 * These props are spread last, so a `testID` from the caller replaces `whereToText`.
 */
type DestinationFieldProps = Pick<
  ZANDTextInputProps,
  'accessibilityLabel' | 'onPress' | 'rightIcon' | 'testID' | 'valueSuffix'
> & { value: string };

/** Names the place, or asks for it. A press opens the screen where places are looked for. */
export function DestinationField({ value, ...props }: DestinationFieldProps) {
  const { t } = useLocale();
  // Blanks count as no place: `'  '` is passed on as `''`, since the blanks would otherwise keep
  // the placeholder from showing.
  const isChosen = value.trim() !== '';
  return (
    <ZANDTextInput
      hasOutline={false}
      inputStyle={[styles.text, isChosen && styles.chosen]}
      leftIcon={<ZANDIcons height={18} icon="search" width={18} />}
      placeholder={t('book.search.destinationPlaceholder')}
      readOnly
      testID={BookIds.whereToText}
      value={isChosen ? value : ''}
      {...props}
    />
  );
}

const { color, typography } = theme;

/**
 * The input is as wide as its text and may shrink, so that a `valueSuffix` can follow directly.
 */
const styles = StyleSheet.create({
  text: { flexBasis: 'auto', flexGrow: 0, flexShrink: 1, fontSize: typography.fontSizes.base },
  chosen: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary },
});
