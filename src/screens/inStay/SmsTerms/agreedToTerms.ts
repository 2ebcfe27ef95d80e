import { appStorage } from '@/store/appStorage';

/** One consent for all hotels and stays. Whoever must hear of it at once follows this key in the store. */
export const AGREED_TO_TERMS_FOR_KEY = '@zand/agreed-to-terms-for-message';

export async function getAgreedToTermsFor(): Promise<boolean> {
  try {
    return appStorage.getBoolean(AGREED_TO_TERMS_FOR_KEY) ?? false;
  } catch (failure) {
    console.error('Error reading agreed-to-terms-for flag:', failure);
    return false;
  }
}

/** Never fails: a guest whose consent could not be kept is asked again. */
export async function setAgreedToTermsFor(value: boolean): Promise<void> {
  try {
    appStorage.set(AGREED_TO_TERMS_FOR_KEY, value);
  } catch (failure) {
    console.error('Error saving agreed-to-terms-for flag:', failure);
  }
}
