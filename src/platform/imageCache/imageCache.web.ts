import { Image } from 'expo-image';

export interface ImageCacheLimits {
  diskBytes: number;
  memoryBytes: number;
  memoryImages: number;
}

/** The browser keeps its own cache, sized and emptied by itself. */
export const configureImageCacheLimits = (_limits: ImageCacheLimits): void => undefined;
export const clearImageDisk = async (): Promise<boolean> => true;
export const clearImageMemory = async (): Promise<boolean> => true;
export const prefetchImages = (addresses: string[]): Promise<boolean> => Image.prefetch(addresses, 'memory-disk');
