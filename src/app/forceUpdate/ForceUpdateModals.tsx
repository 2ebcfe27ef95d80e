import { useAppSelector } from '@/store/hooks';
import { selectForceUpdateStatus, selectLastCheckedAt } from '@/store/slices/forceUpdateSlice';

import { ForceUpdateHardBlockModal } from './ForceUpdateHardBlockModal';
import { ForceUpdateWarningModal } from './ForceUpdateWarningModal';

export function ForceUpdateModals() {
  const status = useAppSelector(selectForceUpdateStatus);
  const lastCheckedAt = useAppSelector(selectLastCheckedAt);
  if (status === 'blocked') return <ForceUpdateHardBlockModal />;
  // A new check asks again, whatever the guest has answered to the last one.
  return status === 'warn' ? <ForceUpdateWarningModal key={lastCheckedAt} /> : null;
}
