import { FormProvider } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { formColumn } from '@/components/FormScreen/formColumn';
import { FormFooter } from '@/components/FormScreen/FormFooter';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { AccountPrivacyNotice } from '../shared/AccountPrivacyNotice';
import { PasswordChecklist } from '../shared/password/PasswordChecklist';
import { ChangePasswordIds } from './ChangePasswordIds';
import { PasswordFields } from './PasswordFields';
import { StatusLine } from './StatusLine';
import { usePasswordEditor } from './usePasswordEditor';

/** A member chooses a new password, and sees with each letter what it still lacks. */
export function PasswordEditor() {
  const { t } = useLocale();
  const { form, values, hasMismatch, hasFailed, canSave, save } = usePasswordEditor();
  return (
    <AboveKeyboard style={styles.screen}>
      <FormProvider {...form}>
        <ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          <PasswordFields />
          <StatusLine hasFailed={hasFailed} hasMismatch={hasMismatch} />
          <PasswordChecklist
            confirmation={values.confirmNewPassword}
            password={values.newPassword}
            testID={ChangePasswordIds.criteriaBox}
          />
          <AccountPrivacyNotice />
        </ScrollView>
      </FormProvider>
      <FormFooter
        disabled={!canSave}
        label={t('changePassword.saveChanges')}
        onPress={save}
        testID={ChangePasswordIds.saveButton}
      />
    </AboveKeyboard>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle },
  content: { ...formColumn, gap: spacing.base, padding: spacing.base },
});
