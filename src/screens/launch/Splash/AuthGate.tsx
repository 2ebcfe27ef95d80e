/*
 * Shows the member's or the guest's splash, as useAuthGate decides, and hands its readiness and
 * callbacks on.
 */
import { AuthenticatedSplashScreen } from './member/AuthenticatedSplashScreen';
import { GuestSplashScreen } from './guest/GuestSplashScreen';
import type { useSplashScreenWrapper } from './pictures/useSplashScreenWrapper';
import { useAuthGate } from './useAuthGate';

/** Everyone passes here on the way to the tabs. */
export function AuthGate({ pictures }: { pictures: ReturnType<typeof useSplashScreenWrapper> }) {
  const { isMember, isReady, land, finish } = useAuthGate();
  // A member sees the cached picture if there is one, else the one at authImageUrl. A change of
  // isMember mounts the other screen afresh.
  return isMember ? (
    <AuthenticatedSplashScreen
      imageUrl={pictures.cachedAuthImage ?? pictures.authImageUrl}
      isReady={isReady}
      onFinish={finish}
      onLanded={land}
    />
  ) : (
    <GuestSplashScreen imageUrl={pictures.cachedUnAuthImage} isReady={isReady} onFinish={finish} />
  );
}
