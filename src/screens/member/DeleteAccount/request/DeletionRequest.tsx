import { FormProvider, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { useCredentials } from '@/auth/useCredentials';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { formColumn } from '@/components/FormScreen/formColumn';
import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { ContactMessage } from '../ContactMessage';
import { DeleteAccountIds } from '../DeleteAccountIds';
import { Paragraph } from '../Paragraph';
import { AddressFields } from './AddressFields';
import { FormSection } from '../../shared/FormSection';
import { PhoneFields } from './PhoneFields';
import { ReasonField } from './ReasonField';
import { useRequestForm } from './useRequestForm';
import { useSendRequest } from './useSendRequest';

const TEXTS = 'account.deleteAccountScreen';
const locked = { readOnly: true, uiState: 'Locked' } as const;

export interface DeletionRequestProps {
  memberProfile: MemberProfile;
  onMemberServicesPress: () => void;
  onSubmitSuccess?: () => void;
}

/** Who asks, and why. Nothing has to be filled in. */
export function DeletionRequest({ memberProfile, onMemberServicesPress, onSubmitSuccess }: DeletionRequestProps) {
  const { t } = useLocale();
  const { user } = useCredentials();
  const form = useRequestForm(memberProfile, user?.membership_number);
  const memberName = useWatch({ control: form.control, name: 'memberName' });
  const { send, isLoading } = useSendRequest(form.getValues, onSubmitSuccess);
  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <ContactMessage onMemberServicesPress={onMemberServicesPress} />
        {memberName !== '' && <ZANDText style={styles.name}>{memberName}</ZANDText>}
        <FormProvider {...form}>
          <AddressFields />
          <PhoneFields />
          <FormSection title={t(`${TEXTS}.email`)}>
            <ZANDForm.Input {...locked} name="email" testID={DeleteAccountIds.emailInput} />
          </FormSection>
          <FormSection title={t(`${TEXTS}.memberNumber`)}>
            <ZANDForm.Input {...locked} name="memberNumber" testID={DeleteAccountIds.memberNumberInput} />
          </FormSection>
          <ReasonField />
        </FormProvider>
        <Paragraph>{t(`${TEXTS}.confirmation.subtitle`)}</Paragraph>
        <ZANDButton
          disabled={isLoading}
          label={t(`${TEXTS}.requestDeletion`)}
          onPress={send}
          testID={DeleteAccountIds.requestButton}
        />
      </ScrollView>
      <FullscreenBlurLoadingOverlay visible={isLoading} />
    </AboveKeyboard>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle },
  content: { ...formColumn, gap: spacing.lg, padding: spacing.base },
  name: { color: color.foreground.default.primary, fontSize: typography.fontSizes.xl },
});
