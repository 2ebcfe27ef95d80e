import type { Translate } from '@/content/useLocale';
import { requestCameraPermission } from '@/platform/camera/camera';
import { showPermissionAlert } from '@/screens/search/shared/destination/showPermissionAlert';

/** Check-in takes pictures of papers. A guest whom the device won't ask any more learns where to allow it. */
export async function ensureCameraPermission(t: Translate): Promise<boolean> {
  const permission = await requestCameraPermission();
  if (permission === 'blocked') showPermissionAlert(t, 'nativePermissions.camera');
  return permission === 'granted';
}
