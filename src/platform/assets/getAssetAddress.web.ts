import type { ImageSourcePropType } from 'react-native';

/** In browsers a built-in picture is a record that holds its address already. */
export const getAssetAddress = (source: ImageSourcePropType): string | undefined =>
  typeof source === 'object' && 'uri' in source ? source.uri : undefined;
