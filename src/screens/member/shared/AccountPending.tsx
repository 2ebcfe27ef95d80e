import { useAuthState } from '@/auth/useAuthState';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';
import { SessionEnded } from '@/components/NoConnection/SessionEnded';

interface AccountPendingProps {
  title: string;
  hasFailed: boolean;
  onRetry: () => void;
}

/** Takes the place of a member's data: they are on their way, or this says why they aren't. */
export function AccountPending({ hasFailed, ...trouble }: AccountPendingProps) {
  const { isAuthenticated } = useAuthState();
  if (!isAuthenticated) return <SessionEnded title={trouble.title} />;
  return hasFailed ? <LoadTrouble {...trouble} /> : <FullscreenLoadingSpinner />;
}
