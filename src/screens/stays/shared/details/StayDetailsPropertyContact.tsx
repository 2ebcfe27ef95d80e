import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { PropertyContact } from '@/components/PropertyContact/PropertyContact';
import { theme } from '@/components/theme/theme';

/** Where the hotel is, and how to reach it; nothing while neither is known. */
export function StayDetailsPropertyContact(props: ComponentProps<typeof PropertyContact>) {
  const { hotelAddressLine, hotelCity, hotelState, hotelPostalCode, phone } = props;
  const known = [hotelAddressLine, hotelCity, hotelState, hotelPostalCode, phone].join('').trim();
  if (!known) return null;
  return (
    <View style={styles.block}>
      <PropertyContact {...props} />
    </View>
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({ block: { marginHorizontal: spacing.base, marginTop: spacing.base } });
