import { Image, type ImageSourcePropType } from 'react-native';

/** Where the packaged file of a built-in picture lies. */
export const getAssetAddress = (source: ImageSourcePropType): string | undefined =>
  Image.resolveAssetSource(source)?.uri;
