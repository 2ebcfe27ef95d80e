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
