import { useRef } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { BookIds } from '@/booking/criteria/BookIds';
import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import type { FieldHandle } from '@/components/forms/fields/useTextField';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { canRecognizeSpeech } from '@/platform/speech/speech';

import { DestinationField } from './destination/DestinationField';
import { FieldButton } from './FieldButton';
import { useSearchFocusScreen } from './useSearchFocusScreen';

const { brand, default: ink } = theme.color.foreground;

/** Where the guest says where to go: by typing, speaking or choosing. */
export function SearchFocusScreen() {
  const { t } = useLocale();
  const field = useRef<FieldHandle>(null);
  const { form, searchTerm, isListening, micButtonClick, selectDestination } = useSearchFocusScreen();

  const clear = () => {
    field.current?.clear();
    field.current?.focus(); // the button goes, and would take the focus with it
  };

  const button = searchTerm ? (
    <FieldButton color={brand.primary} icon="close" label={t('common.clear')} onPress={clear} />
  ) : (
    canRecognizeSpeech() && (
      <FieldButton
        color={isListening ? brand.link : ink.tertiary}
        icon="microphone"
        isBusy={isListening}
        label={t('book.search.useVoice')}
        onPress={micButtonClick}
      />
    )
  );

  return (
    <AboveKeyboard style={styles.screen}>
      <FormProvider {...form}>
        <DestinationField
          accessibilityLabel={t('book.search.destinationPlaceholder')}
          autoFocus
          leftIcon={<ZANDIcons height={20} icon="search" width={20} />}
          name="searchTerm"
          onSelectDestination={selectDestination}
          placeholder={t('book.search.destinationPlaceholder')}
          placeholderTextColor={ink.tertiary}
          ref={field}
          rightIcon={button}
          testID={BookIds.whereToText}
        />
      </FormProvider>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: theme.color.background.default.lightest } });
