/*
 * Invites a guest to sign in from the lookup screen and, if a number was already typed, goes on to
 * that stay. A press reports the click, starts the sign-in and waits for its tokens before
 * navigating. The root navigation is used because this component may be gone once the sign-in
 * ends.
 */
import { StyleSheet, View } from 'react-native';

import {
  createInStaySignInClickEvent,
  inStayAnalyticsHeaders,
  inStayAnalyticsUrls,
} from '@/analytics/events/inStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useCredentials } from '@/auth/useCredentials';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { StaysIds } from '@/screens/stays/shared/StaysIds';

/** Members see all their stays in this tab as soon as they have signed in. One whose number is typed opens at once. */
export function SignInPrompt({ confirmationNumber }: { confirmationNumber?: string }) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { isSigningIn, signIn } = useCredentials();

  // Runs on after the press handler has returned, for as long as the sign-in takes. The
  // confirmation number is the one from the render in which the button was pressed.
  const openStays = async () => {
    const tokens = await signIn();
    // A sign-in that brings no access token navigates nowhere, nor does one without a typed
    // number. With both, a number typed as "ab12" is passed on as "AB12", since the field's
    // capitals are only a keyboard hint.
    if (!tokens?.accessToken || !confirmationNumber) return;
    // By then this screen has made room for the member's own.
    rootNavigationRef.navigate(Screens.UpcomingStayDetails, { confirmationNumber: confirmationNumber.toUpperCase() });
  };
  // The click is reported whatever comes of the sign-in, even if the guest gives up. The button is
  // disabled while a sign-in runs, so a second one can't be started from here.
  const press = () => {
    dispatchEvent(
      createInStaySignInClickEvent({
        headerText: inStayAnalyticsHeaders.lookingForAnotherStay,
        linkText: t('common.signIn'),
        linkUrl: inStayAnalyticsUrls.signIn,
      }),
    );
    void openStays();
  };
  return (
    <View style={styles.prompt}>
      <ZANDText style={styles.question} testID={StaysIds.signInPromptText}>
        {t('stays.seeAllStaysPrompt')}
      </ZANDText>
      <ZANDButton
        disabled={isSigningIn}
        fullWidth={false}
        label={t('common.signIn')}
        onPress={press}
        style={styles.button}
        testID={StaysIds.signInButton}
        variant="secondary"
      />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  prompt: {
    alignItems: 'center',
    flexGrow: 1,
    gap: spacing.md,
    justifyContent: 'flex-end',
    paddingVertical: spacing.lg,
  },
  question: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    textAlign: 'center',
  },
  button: { minWidth: 153 },
});
