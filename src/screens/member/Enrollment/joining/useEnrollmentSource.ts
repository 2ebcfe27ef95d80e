import { type RouteProp, useRoute } from '@react-navigation/native';

import { writeId } from '@/content/records';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import type { MemberEnrollRequest } from '@/services/enrollment/types';
import { useAppSelector } from '@/store/hooks';
import { selectSessionParams, selectTrackingParam } from '@/store/slices/deeplinkSlice';

/** What led the guest to join: the screen before says it, else the link that began the visit. */
export function useEnrollmentSource(): { fromSplash: boolean; source: Partial<MemberEnrollRequest> } {
  const { params = {} } = useRoute<RouteProp<RouteParams, typeof Screens.Enrollment>>();
  const session = useAppSelector(selectSessionParams);
  const promotionCode = useAppSelector((state) => selectTrackingParam(state, 'promoCode'));
  const read = (name: Exclude<keyof typeof params, 'fromSplash'>) =>
    params[name] ?? (session[name] === undefined ? undefined : writeId(session[name]));
  const enrollmentLocation = read('siteId');
  const enrollmentCode = read('promotionTrackingCode');
  const source = {
    enrollmentSourceCode: read('enrollmentSource') ?? 'IPRO',
    enrollmentDeviceTypeCode: read('enrollmentChannel') ?? 'Web',
    ...(enrollmentLocation && { enrollmentLocation }),
    ...(enrollmentCode && { enrollmentCode }),
    ...(promotionCode && { promotionCode }),
  };
  return { fromSplash: params.fromSplash === true, source };
}
