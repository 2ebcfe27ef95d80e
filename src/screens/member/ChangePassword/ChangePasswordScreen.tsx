import { useCredentials } from '@/auth/useCredentials';

import { PasswordEditor } from './PasswordEditor';

/** A session may end by itself: the next member who finds this page begins anew. */
export const ChangePasswordScreen = () => <PasswordEditor key={useCredentials().user?.membership_number} />;
