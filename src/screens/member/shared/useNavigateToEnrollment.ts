import { type NavigationState, type PartialState, useNavigation } from '@react-navigation/native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { useAppDispatch } from '@/store/hooks';
import { setEnrollmentOrigin } from '@/store/slices/deeplinkSlice';

type State = NavigationState | PartialState<NavigationState>;

interface EnrollmentOptions {
  /** Whether the new member is signed in with the tokens of the enrollment's last page. */
  autoSignInAfterEnrollment?: boolean;
}

/** Returning here would begin the enrollment again. */
const enrollmentScreens: string[] = [Screens.Enrollment, Screens.MfaWebView];

const getFocusedIndex = ({ index, routes }: State) => index ?? routes.length - 1;

/** The way to the focused screen, without what the navigators hold besides. */
function takeSnapshot(state: State): PartialState<NavigationState> {
  const index = getFocusedIndex(state);
  const routes = state.routes.map(({ name, params, state: nested }, position) => ({
    name,
    params,
    ...(nested && position === index && { state: takeSnapshot(nested) }),
  }));
  return { index, routes };
}

function findFocusedLeafName(state: State): string | undefined {
  const focused = state.routes[getFocusedIndex(state)];
  return focused?.state ? findFocusedLeafName(focused.state) : focused?.name;
}

/** Opens the screen on which guests join the programme, and remembers where to bring them back afterwards. */
export function useNavigateToEnrollment() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();

  return (params?: RouteParams[typeof Screens.Enrollment], options: EnrollmentOptions = {}) => {
    const state = rootNavigationRef.isReady() ? rootNavigationRef.getRootState() : navigation.getState();
    const leaf = state && findFocusedLeafName(state);
    if (leaf && !enrollmentScreens.includes(leaf)) {
      const { autoSignInAfterEnrollment = true } = options;
      const origin = { navState: takeSnapshot(state), source: 'inApp', createdAt: Date.now() } as const;
      dispatch(setEnrollmentOrigin({ ...origin, autoSignInAfterEnrollment }));
    }
    navigation.navigate(Screens.Enrollment, params);
  };
}
