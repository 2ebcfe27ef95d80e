import { useCredentials } from '@/auth/useCredentials';
import { useLocale } from '@/content/useLocale';

import { TroubleMessage } from './TroubleMessage';

/** Takes the place of what only a member can see, when the session ends while it is open. */
export function SessionEnded({ title }: { title: string }) {
  const { t } = useLocale();
  const { signIn } = useCredentials();
  const remedy = { label: t('common.signIn'), onPress: () => void signIn() };
  return <TroubleMessage description={t('sso.sessionEnded')} remedy={remedy} title={title} />;
}
