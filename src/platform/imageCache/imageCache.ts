import { Image } from 'expo-image';

export interface ImageCacheLimits {
  diskBytes: number;
  memoryBytes: number;
  memoryImages: number;
}

export const configureImageCacheLimits = ({ diskBytes, memoryBytes, memoryImages }: ImageCacheLimits): void =>
  Image.configureCache({ maxDiskSize: diskBytes, maxMemoryCost: memoryBytes, maxMemoryCount: memoryImages });

export const clearImageDisk = (): Promise<boolean> => Image.clearDiskCache();
export const clearImageMemory = (): Promise<boolean> => Image.clearMemoryCache();
export const prefetchImages = (addresses: string[]): Promise<boolean> => Image.prefetch(addresses, 'memory-disk');

/** Where the copy of a picture lies that has been fetched before; null when there is none. */
export const getImagePath = (address: string): Promise<string | null> => Image.getCachePathAsync(address);

/** Android fails for an address that is none, and a picture that nobody can ask for isn't there. */
export const isImageOnDisk = async (address: string): Promise<boolean> =>
  address !== '' && (await getImagePath(address).catch(() => null)) !== null;

export const prefetchImageToDisk = (address: string, headers?: Record<string, string>): Promise<boolean> =>
  Image.prefetch(address, { cachePolicy: 'disk', headers });
