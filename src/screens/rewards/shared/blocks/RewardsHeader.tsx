/*
 * Puts a status bar with dark content and the shared header with a back button above a page. It
 * reads the sign-in state itself, so pages needn't pass it, but they have to supply the sign-in
 * handler even for members.
 */
import { useAuthState } from '@/auth/useAuthState';
import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { GlobalHeader } from '@/components/GlobalHeader/GlobalHeader';
import { useLocale } from '@/content/useLocale';
import { screenOptions } from '@/navigation/screenOptions';

/**
 * The title is shown as given, so callers pass it already translated.
 */
interface RewardsHeaderProps {
  title: string;
  /** Guests can sign in here. */
  onSignInPress: () => void;
}

/** Above the pages about the programme. Their routes show no header of their own. */
export function RewardsHeader({ title, onSignInPress }: RewardsHeaderProps) {
  const { t } = useLocale();
  const { isAuthenticated } = useAuthState();
  return (
    <>
      <FocusAwareStatusBar style="dark" />
      <GlobalHeader
        options={screenOptions({
          title,
          headerLeftPreset: 'back',
          ...(!isAuthenticated && {
            headerRightPreset: 'accountButton',
            headerRightText: t('common.signIn'),
            headerRightAction: onSignInPress,
          }),
        })}
      />
    </>
  );
}
