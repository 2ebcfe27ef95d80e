import { asStringArray } from '@/content/records';
import { appStorage } from '@/store/appStorage';
import { useStoredText } from '@/store/useStoredValue';

export const DISMISSED_ALERTS_KEY = '@zand/dismissed-alert-ids';

/** What can't be read counts as empty. */
function parseIds(text: string | undefined): string[] {
  try {
    return asStringArray(JSON.parse(text ?? '[]'));
  } catch {
    return [];
  }
}

/** Hides an alert for as long as the app is installed. It never fails: a full store must not keep an alert open. */
export function dismissAlert(id: string): void {
  const ids = parseIds(appStorage.getString(DISMISSED_ALERTS_KEY));
  if (ids.includes(id)) return;
  try {
    appStorage.set(DISMISSED_ALERTS_KEY, JSON.stringify([...ids, id]));
  } catch (failure) {
    console.warn('An alert that was dismissed will come back:', failure);
  }
}

export const useDismissedAlertIds = (): string[] => parseIds(useStoredText(DISMISSED_ALERTS_KEY));
