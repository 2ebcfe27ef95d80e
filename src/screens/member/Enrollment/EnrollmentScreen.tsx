/*
 * Lays out the form with which a guest joins the programme, and leaves the logic to
 * useEnrollmentScreen, which supplies the form, the refs, the consents and the handlers.
 * FormProvider puts the form in context, so a section such as BusinessVerify finds its fields
 * there and needs no values as props. The consents travel as props instead, both to the list that
 * shows them and to the join button. While isSubmitting is true, the sections from UserForm down
 * to WarningAndSignIn are told to lock, some through editable and some through disabled.
 */
import { FormProvider } from 'react-hook-form';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';

import { BusinessVerify } from './business/BusinessVerify';
import { CommunicationPreferences } from './consents/CommunicationPreferences';
import { EnrollmentHero } from './EnrollmentHero';
import { JoinButton } from './joining/JoinButton';
import { RewardsContainer } from './perks/RewardsContainer';
import { AddStreet } from './street/AddStreet';
import { useEnrollmentScreen } from './useEnrollmentScreen';
import { UserForm } from './userForm/UserForm';
import { AccountVerify } from './verification/AccountVerify';
import { WarningAndSignIn } from './WarningAndSignIn';

/** On which a guest joins the programme. */
export function EnrollmentScreen() {
  // The inset is added to the content's own padding, so the join button can be scrolled clear of
  // the system's bar: an inset of 34 gives 34 plus theme.spacing.xl.
  const { bottom } = useSafeAreaInsets();
  // scrollContentRef goes both to the view inside the ScrollView and to UserForm, which lets a
  // field's place be measured against the whole content. That view needs collapsable={false}, as
  // Android may otherwise drop a view that only does layout.
  const { enrollmentForm, scrollRef, scrollContentRef, consents, isSubmitting, ...screen } = useEnrollmentScreen();
  return (
    <FormProvider {...enrollmentForm}>
      <AboveKeyboard style={styles.screen}>
        <ScrollView keyboardShouldPersistTaps="handled" ref={scrollRef} showsVerticalScrollIndicator={false}>
          <View collapsable={false} ref={scrollContentRef}>
            <EnrollmentHero onBackPress={screen.handleBackPress} />
            <View style={[styles.content, { paddingBottom: bottom + theme.spacing.xl }]}>
              <RewardsContainer />
              <UserForm
                editable={!isSubmitting}
                handlePasswordFieldsBlur={screen.handlePasswordFieldsBlur}
                registerScrollOnKeyboardShow={screen.registerScrollOnKeyboardShow}
                scrollContentRef={scrollContentRef}
                scrollToInput={screen.scrollToInput}
              />
              <AddStreet editable={!isSubmitting} />
              <AccountVerify disabled={isSubmitting} />
              <BusinessVerify disabled={isSubmitting} />
              <CommunicationPreferences
                disabled={isSubmitting}
                handlePolicyCheckboxChange={screen.handlePolicyCheckboxChange}
                isLoading={consents.isLoading}
                onPolicyLinkPress={screen.handlePolicyLinkPress}
                policies={consents.policies}
              />
              <WarningAndSignIn disabled={isSubmitting} handleSignInPress={screen.handleSignInPress} />
              <JoinButton consents={consents} isSubmitting={isSubmitting} onPress={screen.handleJoinPress} />
            </View>
          </View>
        </ScrollView>
      </AboveKeyboard>
    </FormProvider>
  );
}

const { color, spacing } = theme;

/**
 * formColumn is spread first, so the keys after it win wherever both set the same one.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.subtle },
  // Over the picture's lower edge.
  content: { ...formColumn, gap: spacing.xl, marginTop: -40, paddingHorizontal: spacing.base },
});
