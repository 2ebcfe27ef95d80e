import { StyleSheet, Text, View } from 'react-native';

/** Browsers can't send what the company's real backends ask for, so a page of another flavour says so and stops. */
export function WrongFlavor() {
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.title}>
        This page can't run
      </Text>
      <Text style={styles.text}>
        In a browser the app works with the local hotel company only. Build it with APP_VARIANT=mock, or run this build
        on a phone.
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#ffffff', flex: 1, gap: 12, justifyContent: 'center', padding: 24 },
  title: { color: '#002d72', fontSize: 24, textAlign: 'center' },
  text: { color: '#333333', fontSize: 16, lineHeight: 24, textAlign: 'center' },
});
