import { requestLocationPermission } from '@/platform/location/location';
import { requestPushPermission } from '@/platform/push/push';

/** A browser's question can be passed over without an answer: the app goes on then. */
const LONGEST_WAIT_MS = 15_000;

async function askForLocation(onAnswer: (isAllowed: boolean) => void) {
  try {
    onAnswer((await requestLocationPermission()) === 'granted');
  } catch (failure) {
    console.error('Error requesting location permission:', failure);
  }
}

async function askForNotifications() {
  try {
    await requestPushPermission();
  } catch (failure) {
    console.error('Error requesting notification permission:', failure);
  }
}

/** Asks for the guest's position, then for notifications. Whatever the answers are, it ends. */
export function askPermissions(onLocationAnswer: (isAllowed: boolean) => void): Promise<void> {
  const asking = askForLocation(onLocationAnswer).then(askForNotifications);
  const patience = new Promise<void>((resolve) => {
    setTimeout(resolve, LONGEST_WAIT_MS);
  });
  return Promise.race([asking, patience]);
}
