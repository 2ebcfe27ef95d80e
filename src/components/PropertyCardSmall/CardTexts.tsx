import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The card's texts. Its button lies under them and speaks for them. */
export function CardTexts({ gap, children }: { gap: number; children: ReactNode }) {
  return (
    <View
      accessibilityElementsHidden
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.texts, { gap }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ texts: { pointerEvents: 'none' } });
