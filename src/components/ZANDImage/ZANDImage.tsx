import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';

import { getImageSource } from '@/content/images/getImageSource';

export type ZANDImageProps = Omit<ImageProps, 'source' | 'onError'> & {
  source?: ImageProps['source'];
  /** Shown while `source` is empty or has failed to load. */
  fallbackSource?: ImageProps['source'];
  /** Called once for each source that fails. */
  onImageError?: () => void;
};

type Source = ImageProps['source'];

/** Shows a built-in or remote picture, or its fallback. Give it an `accessibilityLabel` unless it only decorates. */
export function ZANDImage({ source, fallbackSource, onImageError, ...props }: ZANDImageProps) {
  const key = getSourceKey(source);
  const [failedKey, setFailedKey] = useState<string>();
  const hasFailed = failedKey === key;
  const isFallback = fallbackSource != null && (hasFailed || key === '');

  const reportError = () => {
    if (hasFailed || isFallback) return;
    setFailedKey(key);
    onImageError?.();
  };

  return (
    <Image
      accessibilityLabel=""
      cachePolicy="memory-disk"
      draggable={false}
      {...props}
      onError={reportError}
      source={isFallback ? fallbackSource : resolveSource(source)}
    />
  );
}

/** Names a source by what it shows, since callers make new records on each render. Empty sources have no name. */
function getSourceKey(source: Source): string {
  if (source == null) return '';
  if (typeof source === 'string') return source.trim();
  if (typeof source === 'object' && 'uri' in source) return source.uri ?? '';
  return typeof source === 'number' ? String(source) : JSON.stringify(source);
}

function resolveSource(source: Source): Source {
  return typeof source === 'string' ? getImageSource(source) : source;
}
