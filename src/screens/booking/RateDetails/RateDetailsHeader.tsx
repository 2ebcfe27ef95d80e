import { StyleSheet, View } from 'react-native';

import { BrandIcon } from '@/components/icons/BrandIcon';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useBrandIconUrl } from '@/content/appConfig/useBrandIconUrl';

type Text = string | null | undefined;

interface RateDetailsHeaderProps {
  brandCode: string;
  propertyName: string;
  addressLine: Text;
  city: Text;
  state: Text;
  postalCode: Text;
  /** What is laid over the band's lower edge. */
  extraPaddingBottom?: number;
  testID?: string;
}

const BRAND_ICON_SIZE = 44;

/** A band in the brand's colour: which hotel it is, and where. */
export function RateDetailsHeader({
  brandCode,
  propertyName,
  addressLine,
  city,
  state,
  postalCode,
  extraPaddingBottom = 0,
  testID = 'rate-details-header',
}: RateDetailsHeaderProps) {
  const brandIconUrl = useBrandIconUrl(brandCode);
  if (!propertyName) return null;
  const isComplete = addressLine && city && state && postalCode;
  return (
    <View style={[styles.band, { paddingBottom: spacing.base + extraPaddingBottom }]} testID={testID}>
      <View aria-hidden>
        <BrandIcon size={BRAND_ICON_SIZE} uri={brandIconUrl} />
      </View>
      <ZANDText style={styles.name} testID={`${testID}-property-name`}>
        {propertyName}
      </ZANDText>
      {isComplete && (
        <ZANDText style={styles.address} testID={`${testID}-address`}>
          {`${addressLine}, ${city}, ${state} ${postalCode}`}
        </ZANDText>
      )}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    backgroundColor: color.background.brand.primary,
    gap: spacing.xs,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.base,
  },
  name: {
    ...typography.text.heading,
    color: color.foreground.default.primaryInverted,
    textAlign: 'center',
  },
  address: {
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
    textAlign: 'center',
  },
});
