/*
 * Shows a restaurant's picture at full width, or the fallback dining image when there is no
 * address. A press hands the address to openPicture. A load error only goes to
 * reportPictureFailure: the fallback appears once the parent passes undefined, as nothing is
 * remembered here.
 */
import { Pressable, StyleSheet } from 'react-native';

import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';

import { RestaurantInformationScreenIds } from './RestaurantInformationScreenIds';

interface RestaurantPictureProps {
  /**
   * An empty string counts as no picture too.
   */
  picture: string | undefined;
  title: string;
  openPicture: (address: string) => void;
  reportPictureFailure: () => void;
}

/** Opens at full size; the app's own picture doesn't. */
export const RestaurantPicture = ({ picture, title, openPicture, reportPictureFailure }: RestaurantPictureProps) =>
  picture ? (
    <Pressable
      accessibilityLabel={title}
      accessibilityRole="button" // browsers know no "imagebutton"
      onPress={() => openPicture(picture)}
      testID={RestaurantInformationScreenIds.heroImage}
    >
      <ZANDImage
        contentFit="cover"
        onImageError={reportPictureFailure}
        source={{ uri: picture }}
        style={styles.picture}
      />
    </Pressable>
  ) : (
    <ZANDImage
      accessibilityLabel={title}
      contentFit="cover"
      contentPosition="bottom"
      source={fallbackImageSources.dining}
      style={styles.picture}
    />
  );

/**
 * Both variants share this height, so the content below stays put when one replaces the other.
 */
const styles = StyleSheet.create({ picture: { height: 305, width: '100%' } });
