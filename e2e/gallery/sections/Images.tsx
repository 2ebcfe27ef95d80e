/*
 * Shows pictures in the ways an app meets them: built in, failing to load, blank, behind other
 * content and not available at all. Names and sources are read from the two maps of built-in
 * pictures, so a picture added to either map appears here without a change.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDBlurButton } from '@/components/ZANDBlurButton/ZANDBlurButton';
import { getCreditCardFallbackImage } from '@/components/ZANDImage/getCreditCardFallbackImage';
import { ImageNotAvailablePlaceholder } from '@/components/ZANDImage/ImageNotAvailablePlaceholder';
import { fallbackImageSources, staticImages } from '@/components/ZANDImage/staticImages';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDImageBackground } from '@/components/ZANDImage/ZANDImageBackground';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { State } from '../State';

/**
 * Both maps are joined into one list keyed by name, so a name may not occur in both. The card
 * images are asked for with 'US' and with ' ca', the latter in lower case and with a leading
 * space, to show what untidy input gives. The failing address lies under .example, a domain
 * reserved for examples, so no picture loads from it. The blank source is a single space, which is
 * a truthy string and so passes a plain check for emptiness.
 */
export function Images() {
  return (
    <>
      <State name="Built-in pictures" style={styles.row}>
        {[...Object.entries(staticImages), ...Object.entries(fallbackImageSources)].map(([name, source]) => (
          <ZANDImage accessibilityLabel={name} key={name} source={source} style={styles.small} />
        ))}
        <ZANDImage contentFit="contain" source={getCreditCardFallbackImage('US')} style={styles.small} />
        <ZANDImage contentFit="contain" source={getCreditCardFallbackImage(' ca')} style={styles.small} />
      </State>
      <State name="A picture that fails, and an empty one" style={styles.row}>
        <ZANDImage
          fallbackSource={fallbackImageSources.beach}
          source="https://pictures.example/missing.jpg"
          style={styles.small}
        />
        <ZANDImage fallbackSource={fallbackImageSources.rooms} source=" " style={styles.small} />
      </State>
      <State name="With content over it">
        <ZANDImageBackground source={staticImages.splashImage} style={styles.large}>
          <ZANDBlurButton accessibilityLabel="Go back" icon="close" iconHeight={24} iconStroke="white" iconWidth={24} />
          <View style={styles.caption}>
            <ZANDText style={styles.captionText}>Nights under the mountains</ZANDText>
          </View>
        </ZANDImageBackground>
      </State>
      <State name="Not available">
        <ImageNotAvailablePlaceholder style={styles.large} />
        <ImageNotAvailablePlaceholder centerLabel style={styles.large} />
      </State>
    </>
  );
}

/**
 * The caption takes the height left under the button and pushes its text to the bottom of the
 * picture. Small pictures are 96 by 72, and those with contentFit "contain" are fitted in whole
 * instead of being cropped.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing.sm },
  small: { height: 72, width: 96 },
  large: { height: 220, marginBottom: theme.spacing.sm },
  caption: { flex: 1, justifyContent: 'flex-end', padding: theme.spacing.base },
  captionText: { color: theme.global.white['100%'], fontSize: theme.typography.fontSizes.xl },
});
