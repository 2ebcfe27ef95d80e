import { isLocalAsset } from '@/content/images/imageAddresses';
import { getImagePath, prefetchImageToDisk } from '@/platform/imageCache/imageCache';

/** Where a picture can be read at once: its copy on the device, which is fetched if need be, or else its own address. */
export async function checkImageCache(address: string): Promise<string> {
  if (isLocalAsset(address)) return address;
  try {
    const path = await getImagePath(address);
    if (path) return path;
  } catch (failure) {
    console.warn('❌ [checkImageCache] Error checking image cache:', failure);
    return address;
  }
  try {
    return ((await prefetchImageToDisk(address)) && (await getImagePath(address))) || address;
  } catch (failure) {
    console.warn('❌ [checkImageCache] Prefetch failed:', failure);
    return address;
  }
}
