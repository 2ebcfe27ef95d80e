import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { AuthGate } from './AuthGate';
import { SplashTextAnimation } from './intro/SplashTextAnimation';
import { useSplashScreenWrapper } from './pictures/useSplashScreenWrapper';
import { useStartupFlow } from './useStartupFlow';

/** What every start begins with: the intro, then the way in for guests and members. */
export function SplashScreenWrapper() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.Splash>>();
  const pictures = useSplashScreenWrapper(); // the intro leaves time to fetch them
  return params?.flow === 'startup' ? <Intro /> : <AuthGate pictures={pictures} />;
}

const Intro = () => <SplashTextAnimation onAnimationComplete={useStartupFlow()} />;
