import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { guestMessaging } from '@/platform/guestMessaging/guestMessaging';
import type { GuestMessaging } from '@/platform/guestMessaging/types';

import { RoundBackButton } from './RoundBackButton';

interface CanaryScreenProps {
  testID: string;
  children: (vendor: GuestMessaging) => ReactNode;
}

/** A screen that one of the vendor's views fills. Nothing leads here without the vendor; who comes all the same can leave. */
export const CanaryScreen = ({ testID, children }: CanaryScreenProps) => (
  <View style={styles.screen} testID={testID}>
    {guestMessaging ? children(guestMessaging) : <RoundBackButton />}
  </View>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
});
