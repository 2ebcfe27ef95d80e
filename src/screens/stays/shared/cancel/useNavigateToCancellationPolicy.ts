import { useNavigation } from '@react-navigation/native';

import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';

type PolicyParams = RouteParams[typeof Screens.CancellationPolicy];

/** The policy of a stay is looked up by all three, so without one of them there is nothing to open. */
export function useNavigateToCancellationPolicy(stay: Partial<PolicyParams>) {
  const navigation = useNavigation();
  const params: PolicyParams = {
    confirmationNumber: stay.confirmationNumber?.trim() ?? '',
    firstName: stay.firstName?.trim() ?? '',
    lastName: stay.lastName?.trim() ?? '',
  };
  const canNavigateToCancellationPolicy = Object.values(params).every(Boolean);
  return {
    canNavigateToCancellationPolicy,
    handleNavigateToCancellationPolicy: () => {
      if (canNavigateToCancellationPolicy) navigation.navigate(Screens.CancellationPolicy, params);
    },
  };
}
