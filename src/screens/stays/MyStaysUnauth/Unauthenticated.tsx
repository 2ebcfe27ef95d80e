/*
 * Collects a guest's first name, last name and confirmation number and hands them to the caller's
 * search. The form starts from what the store holds, so it comes back filled after a failed
 * lookup, and it is emptied when the screen loses focus. The watched entries also decide whether
 * the button works and which number the sign-in prompt gets.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';

import { FieldBlock } from '@/components/forms/FieldBlock';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { StaysIds } from '@/screens/stays/shared/StaysIds';
import { useAppStore } from '@/store/hooks';
import type { StaysState } from '@/store/slices/staysSlice';

import { SignInPrompt } from './SignInPrompt';

/**
 * Passed to reset explicitly, because a bare reset would bring back the default values, which may
 * be those of the last search.
 */
const emptyForm: StaysState = { firstName: '', lastName: '', confirmationNumber: '' };

/**
 * The order here is the order on the screen. The names are literal types, so they can index the
 * entries and the test ids and complete the translation keys.
 */
const fields = [
  { name: 'firstName', autoCapitalize: 'words', autoComplete: 'given-name' },
  { name: 'lastName', autoCapitalize: 'words', autoComplete: 'family-name' },
  { name: 'confirmationNumber', autoCapitalize: 'characters', autoComplete: 'off', returnKeyType: 'done' },
] as const;

/** The form that finds a stay, with the entries of the last search. */
export function Unauthenticated({ onSearch }: { onSearch: (entries: StaysState) => void }) {
  const { t } = useLocale();
  // Reads the store without subscribing: the values matter when the form mounts, and later changes
  // in the store don't touch what is being typed.
  const form = useForm<StaysState>({ defaultValues: useAppStore().getState().stays });
  const { control, handleSubmit, reset, setValue } = form;
  // Renders again on every change of an entry, which keeps the button and the sign-in prompt up to
  // date.
  const entries = useWatch({ control });
  // The effect does nothing on focus and returns the cleanup that runs on leaving. Without
  // useCallback it would be a new effect on each render, and its cleanup would wipe the form
  // during typing.
  useFocusEffect(useCallback(() => () => reset(emptyForm), [reset]));
  // Taps on the buttons get through while the keyboard is open. A pasted "#123" becomes "123", and
  // a text without the sign is left alone. A field with nothing but spaces counts as blank and
  // keeps the button disabled.
  return (
    <AboveKeyboard>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <ZANDText accessibilityRole="header" style={styles.title} testID={StaysIds.titleText}>
          {t('stays.title')}
        </ZANDText>
        <FormProvider {...form}>
          <FieldBlock>
            {fields.map((field) => (
              <ZANDForm.Input
                {...field}
                accessibilityLabel={t(`stays.${field.name}`)}
                autoCorrect={false}
                hasOutline={false}
                key={field.name}
                label={t(`stays.${field.name}`)}
                // The app writes numbers with one, and the field shows its own.
                onChangeText={(text) => text.includes('#') && setValue(field.name, text.replaceAll('#', ''))}
                placeholder={t(`stays.${field.name}`)}
                prefix={field.name === 'confirmationNumber' ? '#' : undefined}
                testID={StaysIds[field.name]}
                variant="form"
              />
            ))}
          </FieldBlock>
        </FormProvider>
        <ZANDButton
          disabled={!fields.every(({ name }) => entries[name]?.trim())}
          label={t('common.next')}
          onPress={() => handleSubmit(onSearch)()}
          testID={StaysIds.searchButton}
        />
        <SignInPrompt confirmationNumber={entries.confirmationNumber?.trim()} />
      </ScrollView>
    </AboveKeyboard>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { ...formColumn, flexGrow: 1, gap: spacing.lg, padding: spacing.base },
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes.xxl,
    lineHeight: 32,
    paddingTop: spacing.lg,
  },
});
