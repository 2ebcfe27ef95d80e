/*
 * Puts two links side by side under the amenities, one to the full list and one to the policies.
 * Each press reports an event for the hotel and navigates. The policies link is also tied to a
 * hook that has to be told when the guest leaves through it.
 */
import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { createPropertyOverviewLinkClickDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';

import { HotelAmenitiesIds } from '../../shared/awardBadges/HotelAmenitiesIds';
import { useScreenReaderReturn } from './useScreenReaderReturn';

/** The ways to the full list and to the house rules. */
export function AmenitiesFooter({ hotelName }: { hotelName: string }) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  // The ref and markLeft belong together: the ref must sit on the link whose handler calls
  // markLeft, here the policies link.
  const { ref: policiesLink, markLeft } = useScreenReaderReturn();

  // The link text is passed in fixed English rather than taken from the translated label, so
  // events from different languages can be counted together.
  const report = (target: string, linkText: string) =>
    dispatchEvent(createPropertyOverviewLinkClickDataEvent(hotelName, target, linkText, 'Property Details Page'));

  const openAmenities = () => {
    report(Screens.Amenities, 'All Amenities');
    navigation.navigate(Screens.Amenities);
  };
  const openPolicies = () => {
    // Comes before the navigation, so the departure is noted while this screen is still in front.
    markLeft();
    navigation.navigate(Screens.HotelPolicies);
    report(Screens.HotelPolicies, 'Hotel & Pet Policies');
  };

  return (
    <View style={styles.footer}>
      <FooterLink
        label={t('book.propertyOverview.allAmenities')}
        onPress={openAmenities}
        testID={HotelAmenitiesIds.allAmenitiesButton}
      />
      <View style={styles.separator} testID={HotelAmenitiesIds.amenitiesFooterSeparator} />
      <FooterLink
        label={t('book.propertyOverview.hotelAndPetPolicies')}
        onPress={openPolicies}
        ref={policiesLink}
        testID={HotelAmenitiesIds.hotelAndPetPoliciesButton}
      />
    </View>
  );
}

interface FooterLinkProps {
  label: string;
  onPress: () => void;
  /**
   * An ordinary prop here, without forwardRef: it travels with the other props to the Pressable,
   * which relies on React 19 or later.
   */
  ref?: Ref<View>;
  testID: string;
}

/**
 * Role and style stand after the spread, so nothing passed in could replace them.
 */
const FooterLink = ({ label, ...props }: FooterLinkProps) => (
  <Pressable {...props} accessibilityRole="link" style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
    <ZANDText style={styles.text} testID={HotelAmenitiesIds.amenitiesFooterText}>
      {label}
    </ZANDText>
  </Pressable>
);

const { color, spacing, typography } = theme;
/** Reaches into the space around the links, so that a finger meets them. */
const REACH = 14;

/**
 * The link's negative margin cancels its padding of 14 above and below: a touch area 44 high takes
 * up only 16 in the row. Change both together, or the footer's height shifts. Two links of at most
 * 45% leave a tenth of the width for the gaps and the line between. The separator has no height of
 * its own and must stretch, because the row aligns its children to the top.
 */
const styles = StyleSheet.create({
  footer: { alignItems: 'flex-start', flexDirection: 'row', gap: spacing.base, justifyContent: 'center' },
  link: { marginVertical: -REACH, maxWidth: '45%', minHeight: 44, paddingVertical: REACH },
  pressed: { opacity: 0.7 },
  text: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.primary,
    flexShrink: 1,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.base,
    textAlign: 'left',
  },
  separator: { alignSelf: 'stretch', backgroundColor: color.border.default.subtle, width: 1 },
});
