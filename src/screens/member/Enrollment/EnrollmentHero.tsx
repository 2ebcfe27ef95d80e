import { StyleSheet, View } from 'react-native';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { OverlayHeader } from '@/components/overlays/OverlayHeader';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';

import hero from '../../../../assets/images/enrollment-hero.png';

/** The picture behind the way back. */
export const EnrollmentHero = ({ onBackPress }: { onBackPress: () => void }) => (
  <View style={styles.hero}>
    <FocusAwareStatusBar style="light" />
    <ZANDImage contentFit="cover" source={hero} style={StyleSheet.absoluteFill} />
    <View style={styles.tint} />
    <OverlayHeader onBackPress={onBackPress} />
  </View>
);

const styles = StyleSheet.create({
  hero: { height: 301 },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: theme.color.container.brand.primaryOnImage },
});
