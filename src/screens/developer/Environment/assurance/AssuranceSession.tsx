/*
 * Keeps the typed session id in local state and hands it to TabAnalyticsTest when the button is
 * pressed. Nothing is stored, so the id is gone once the section unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { showAlert } from '@/platform/alert/showAlert';

import { ToolButton } from '../parts/ToolButton';
import { ToolField } from '../parts/ToolField';
import { TabAnalyticsTest } from './TabAnalyticsTest';

export function AssuranceSession() {
  const [sessionId, setSessionId] = useState('');
  const connect = () => {
    // An empty field gets an alert instead of an attempt. The promise can be dropped with void
    // because connectToAssurance catches its failures itself.
    if (sessionId) void TabAnalyticsTest.connectToAssurance(sessionId);
    else {
      showAlert('Session ID Missing', 'Session ID not configured. Please add assurance session ID to the input field.');
    }
  };
  return (
    <View style={styles.tool}>
      <ToolField onChangeText={setSessionId} placeholder="Assurance Session ID" value={sessionId} />
      <ToolButton label="🔑 Connect to Assurance" onPress={connect} />
    </View>
  );
}

const styles = StyleSheet.create({ tool: { gap: theme.spacing.sm } });
