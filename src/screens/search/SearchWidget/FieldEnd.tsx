import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { EnvironmentLabel } from '@/screens/search/shared/destination/EnvironmentLabel';

/** What follows the destination: the name of a test environment, and the microphone of the screen that a press opens. */
export const FieldEnd = () => (
  <>
    <EnvironmentLabel />
    <View style={styles.microphone}>
      <ZANDIcons height={22} icon="microphone" width={13} />
    </View>
  </>
);

const styles = StyleSheet.create({ microphone: { marginLeft: 'auto' } });
