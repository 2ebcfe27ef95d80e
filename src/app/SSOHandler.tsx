import { usePendingSSOAction } from '@/auth/links/usePendingSSOAction';

/** Opens, wherever the guest is by then, the link that has waited for a sign-in. */
export function SSOHandler() {
  usePendingSSOAction();
  return null;
}
