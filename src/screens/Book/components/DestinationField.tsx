import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { Screens } from '@/app/navigation/screens';
import { BookIds } from '@/booking/criteria/BookIds';
import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

/** Opens the screen where a place is looked for, by typing or by speaking. */
export function DestinationField({ value, isEditMode }: { value: string; isEditMode: boolean }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const back = isEditMode ? { resetToBookOnSelect: false } : undefined;
  return (
    <ZANDTextInput
      hasOutline={false}
      inputStyle={[styles.text, value.trim() !== '' && styles.chosen]}
      leftIcon={<ZANDIcons height={18} icon="search" width={18} />}
      onPress={() => navigation.navigate(Screens.SearchFocus, back)}
      placeholder={t('book.search.destinationPlaceholder')}
      readOnly
      rightIcon={
        <ZANDButton
          accessibilityLabel={t('book.search.useVoice')}
          hitSlop={theme.spacing.md}
          onPress={() => navigation.navigate(Screens.SearchFocus, { autoStartVoice: true, ...back })}
          testID={BookIds.whereToVoice}
          variant="icon"
        >
          <ZANDIcons height={22} icon="microphone" width={13} />
        </ZANDButton>
      }
      testID={BookIds.whereToText}
      value={value}
    />
  );
}

const { color, typography } = theme;

const styles = StyleSheet.create({
  text: { fontSize: typography.fontSizes.base },
  chosen: { ...typography.fonts.semiBold.normal, color: color.foreground.default.primary },
});
