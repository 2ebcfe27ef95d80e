import { FormProvider } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { formColumn } from '@/components/FormScreen/formColumn';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { theme } from '@/components/theme/theme';

import { AccountPrivacyNotice } from '../shared/AccountPrivacyNotice';
import { OtpBottomSheet } from './saving/OtpBottomSheet';
import { StickySaveButton } from './saving/StickySaveButton';
import { AddressSection } from './sections/AddressSection';
import { BirthdaySection } from './sections/BirthdaySection';
import { ChangeNameBottomSheet } from './sections/ChangeNameBottomSheet';
import { EmailSection } from './sections/EmailSection';
import { NameSection } from './sections/NameSection';
import { PhoneSection } from './sections/PhoneSection';
import { useProfileEditor } from './useProfileEditor';

/** The form, with the button that saves it always in reach. */
export function ProfileEditor({ member }: { member: MemberProfile }) {
  const { changeNameRef, otpBottomSheetRef, ...editor } = useProfileEditor(member);
  return (
    <>
      <AboveKeyboard>
        <FormProvider {...editor.methods}>
          <ScrollView
            contentContainerStyle={styles.content}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
          >
            <NameSection member={member} onChangePress={editor.explainNameChange} />
            <EmailSection />
            <PhoneSection />
            <BirthdaySection />
            <AddressSection />
            <AccountPrivacyNotice onOpen={editor.reportPrivacyNotice} />
          </ScrollView>
        </FormProvider>
        <StickySaveButton
          isDirty={editor.canSave}
          isLoading={editor.isBusy}
          onPress={editor.save}
          problem={editor.problem}
        />
      </AboveKeyboard>
      {editor.showLoader && (
        <View style={styles.overlay}>
          <FullscreenLoadingSpinner />
        </View>
      )}
      <ChangeNameBottomSheet ref={changeNameRef} />
      <OtpBottomSheet onClose={editor.onOtpCancel} onSubmit={editor.onOtpSubmit} ref={otpBottomSheetRef} />
    </>
  );
}

const { color, spacing } = theme;

const styles = StyleSheet.create({
  content: { ...formColumn, gap: spacing.xl, padding: spacing.base },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: color.container.default.lightestOnImage80, zIndex: 1 },
});
