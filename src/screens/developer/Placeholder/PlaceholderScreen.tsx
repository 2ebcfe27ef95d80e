/*
 * A page of buttons that hand the two simulated pushes to the app as received or as tapped. It
 * shares the pushes and the handlers with the debug section of the Environment screen but reads no
 * flag itself.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import {
  DEBUG_AJO_NOTIFICATION,
  DEBUG_SFMC_NOTIFICATION,
  useSimulatedPushes,
} from '../Environment/notifications/simulatedPushes';

/** Tries pushes whatever the configuration says of reporting them. */
export function PlaceholderScreen() {
  // The taps pass the flag as a literal: the AJO push can be tried with true and with false side
  // by side, without changing the configuration. The SFMC tap passes true.
  const { receive, tap } = useSimulatedPushes();
  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.screen}>
      <ZANDText>Placeholder Screen</ZANDText>
      <View style={styles.block}>
        <ZANDText style={styles.title}>-- Notification Debug --</ZANDText>
        <ZANDButton label="Foreground (AJO)" onPress={() => receive(DEBUG_AJO_NOTIFICATION)} />
        <ZANDButton label="Foreground (SFMC)" onPress={() => receive(DEBUG_SFMC_NOTIFICATION)} />
        <ZANDButton label="Tap: AJO (flag ON)" onPress={() => tap(DEBUG_AJO_NOTIFICATION, true)} />
        <ZANDButton label="Tap: AJO (flag OFF)" onPress={() => tap(DEBUG_AJO_NOTIFICATION, false)} />
        <ZANDButton label="Tap: SFMC" onPress={() => tap(DEBUG_SFMC_NOTIFICATION, true)} />
      </View>
    </ScrollView>
  );
}

const { color, spacing } = theme;

/**
 * The content grows to the screen's height, so a short page is centred and a long one still
 * scrolls.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: color.background.default.lightest },
  content: {
    alignItems: 'center',
    flexGrow: 1,
    gap: spacing.base,
    justifyContent: 'center',
    paddingVertical: spacing.base,
  },
  block: { gap: spacing.md, width: '80%' },
  title: { textAlign: 'center' },
});
