import { appStorage } from '@/store/appStorage';

const COMPLETED_KEY = '@zand/onboarding-completed';
/** Switched on in the developer menu. */
export const ONBOARDING_FORCE_EVERY_LAUNCH_KEY = '@zand/onboarding-force-every-launch';

/** A store that can't be read leads to the first questions, never past them. */
export async function getHasCompletedOnboarding(): Promise<boolean> {
  try {
    return appStorage.getString(COMPLETED_KEY) === 'true';
  } catch (failure) {
    console.error('Error reading onboarding completion flag:', failure);
    return false;
  }
}

export async function setHasCompletedOnboarding(completed: boolean): Promise<void> {
  try {
    appStorage.set(COMPLETED_KEY, String(completed));
  } catch (failure) {
    console.error('Error saving onboarding completion flag:', failure);
  }
}

export async function getForceOnboardingEveryLaunch(): Promise<boolean> {
  try {
    return appStorage.getBoolean(ONBOARDING_FORCE_EVERY_LAUNCH_KEY) ?? false;
  } catch (failure) {
    console.error('Error reading onboarding force-every-launch flag:', failure);
    return false;
  }
}
