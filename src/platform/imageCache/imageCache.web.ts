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

/** A browser does not say what it has kept; asking it to fetch again costs nothing then. */
export const getImagePath = async (_address: string): Promise<string | null> => null;
export const isImageOnDisk = async (_address: string): Promise<boolean> => false;

export const prefetchImageToDisk = (address: string, headers?: Record<string, string>): Promise<boolean> =>
  Image.prefetch(address, { cachePolicy: 'disk', headers });
