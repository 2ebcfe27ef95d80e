import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';

import {
  createEnrollmentFormFieldEvent,
  createEnrollmentFormSubmitErrorEvent,
  createEnrollmentJoinButtonClickEvent,
  createEnrollmentLinkClickEvent,
  createEnrollmentSignInClickEvent,
} from '@/analytics/events/enrollmentEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import { useCredentials } from '@/auth/useCredentials';
import { toPlainText } from '@/content/markup/toPlainText';
import { resetNavigationToAppHome } from '@/navigation/resets';
import { useAppDispatch } from '@/store/hooks';
import { clearEnrollmentOrigin } from '@/store/slices/deeplinkSlice';

import { useConsents } from './consents/useConsents';
import { useEnrollmentForm } from './form/useEnrollmentForm';
import { useEnrollmentSource } from './joining/useEnrollmentSource';
import { useJoin } from './joining/useJoin';
import { useEnrollmentAnalytics } from './useEnrollmentAnalytics';
import { useScrollToInput } from './useScrollToInput';

const HEADER_TEXT = 'Join for Free';

/** Who leaves without joining isn't brought back to where the way began. */
function useForgetOrigin() {
  const dispatch = useAppDispatch();
  useEffect(() => () => void dispatch(clearEnrollmentOrigin()), [dispatch]);
}

export function useEnrollmentScreen() {
  const navigation = useNavigation();
  const { signIn } = useCredentials();
  const { fromSplash, source } = useEnrollmentSource();
  const { enrollmentForm, country } = useEnrollmentForm();
  const { policies, toggle, ...consents } = useConsents(country);
  const report = useEnrollmentAnalytics(enrollmentForm);
  useForgetOrigin();

  const goToSignIn = async () => {
    const tokens = await signIn();
    if (tokens?.accessToken && navigation.isFocused()) resetNavigationToAppHome(navigation);
  };
  const { join, isSubmitting } = useJoin({ policies, source, report, signIn: () => void goToSignIn() });

  return {
    ...useScrollToInput(),
    enrollmentForm,
    isSubmitting,
    consents: { ...consents, policies },
    handlePolicyCheckboxChange: (id: string) => {
      const name = policies.find((policy) => policy.id?.html === id)?.name?.html;
      toggle(id);
      report(createEnrollmentFormFieldEvent(toPlainText(name ?? '') || 'Policy'));
      Keyboard.dismiss();
    },
    handlePolicyLinkPress: (linkText: string) =>
      dispatchEvent(
        createEnrollmentLinkClickEvent({ headerText: HEADER_TEXT, linkText, linkUrl: 'app://join/enrollment' }),
      ),
    handlePasswordFieldsBlur: (password: string, confirmPassword: string) => {
      if (!password || !confirmPassword || password === confirmPassword) return;
      dispatchEvent(createEnrollmentFormSubmitErrorEvent('Passwords Do Not Match. Please Try Again'));
    },
    handleJoinPress: () => {
      dispatchEvent(createEnrollmentJoinButtonClickEvent());
      void enrollmentForm.handleSubmit(join)();
    },
    handleSignInPress: () => {
      const link = { headerText: HEADER_TEXT, linkText: 'Sign In', linkUrl: 'app://join/sign-in' };
      dispatchEvent(createEnrollmentSignInClickEvent(link));
      void goToSignIn();
    },
    handleBackPress: () => {
      if (isSubmitting || !navigation.isFocused()) return; // a second press, while the screen is leaving
      if (fromSplash || !navigation.canGoBack()) resetNavigationToAppHome(navigation);
      else navigation.goBack();
    },
  };
}
