import { Dimensions, Pressable, StatusBar, StyleSheet, Text, View } from 'react-native';

import { OuterErrorBoundaryIds } from './OuterErrorBoundaryIds';

interface Props {
  onTryAgain: () => void;
  showRestartGuidance: boolean;
}

/** Needs nothing of the app, whatever part of it failed: fixed texts, colours and sizes. */
export function OuterErrorBoundaryFallback({ onTryAgain, showRestartGuidance }: Props) {
  return (
    <View style={styles.panel} testID={OuterErrorBoundaryIds.container}>
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={styles.title} testID={OuterErrorBoundaryIds.title}>
          An Error Occurred
        </Text>
        <Text style={styles.message} testID={OuterErrorBoundaryIds.message}>
          We're sorry, something went wrong. Please try again.
        </Text>
        {showRestartGuidance && (
          <Text style={styles.hint} testID={OuterErrorBoundaryIds.restartGuidance}>
            If this keeps happening, please close and reopen the app.
          </Text>
        )}
      </View>
      <Pressable
        accessibilityRole="button"
        onPress={onTryAgain}
        style={styles.button}
        testID={OuterErrorBoundaryIds.tryAgainCta}
      >
        <Text style={styles.buttonText}>Try Again</Text>
      </Pressable>
    </View>
  );
}

const { height, width } = Dimensions.get('window');
const BLUE = '#002d72';

const styles = StyleSheet.create({
  panel: {
    backgroundColor: BLUE,
    height,
    left: 0,
    paddingBottom: 40,
    paddingHorizontal: 24,
    paddingTop: StatusBar.currentHeight ?? 24,
    position: 'absolute',
    top: 0,
    width,
  },
  texts: { alignItems: 'center', flex: 1, gap: 16, justifyContent: 'center' },
  title: { color: '#ffffff', fontSize: 28, textAlign: 'center' },
  message: { color: '#ffffff', fontSize: 16, textAlign: 'center' },
  hint: { color: '#ffffff', fontSize: 14, opacity: 0.8, textAlign: 'center' },
  button: { alignItems: 'center', backgroundColor: '#ffffff', borderRadius: 999, paddingVertical: 14 },
  buttonText: { color: BLUE, fontSize: 16, fontWeight: '600' },
});
