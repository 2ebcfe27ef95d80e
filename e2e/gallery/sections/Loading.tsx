/*
 * Shows the waiting indicators next to each other: spinners in different sizes and colours, and
 * skeletons arranged like a card with a picture, an avatar and two lines of text. Nothing here has
 * state or ends the waiting.
 */
import { StyleSheet, View } from 'react-native';

import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { theme } from '@/components/theme/theme';
import { ZANDSkeleton } from '@/components/ZANDSkeleton/ZANDSkeleton';

import { State } from '../State';

/**
 * The full-screen spinner is put in a box of 80 by 80 so that it has bounds to fill. The last
 * skeleton has show set to false and no children, the case where loading is over.
 */
export function Loading() {
  return (
    <>
      <State name="Spinners" style={styles.row}>
        <LoadingSpinner />
        <LoadingSpinner style={styles.large} />
        <View style={styles.dark}>
          <LoadingSpinner variant="dark" />
        </View>
        <View style={styles.screen}>
          <FullscreenLoadingSpinner />
        </View>
      </State>
      <State name="Skeletons" style={styles.card}>
        <ZANDSkeleton height={120} width="100%" />
        <View style={styles.row}>
          <ZANDSkeleton height={48} radius="round" width={48} />
          <View style={styles.lines}>
            <ZANDSkeleton height={16} radius={4} width="80%" />
            <ZANDSkeleton height={16} radius="square" width="50%" />
          </View>
        </View>
        <ZANDSkeleton show={false} />
      </State>
    </>
  );
}

/**
 * The flex: 1 on lines matters: the skeletons inside have widths of 80% and 50%, and a percentage
 * needs a parent with a width of its own, which a row does not give by itself.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.base },
  large: { height: 48, width: 48 },
  dark: { backgroundColor: theme.brand.zan.brand1, padding: theme.spacing.base },
  screen: { backgroundColor: theme.global.white['100%'], height: 80, width: 80 },
  card: { backgroundColor: theme.global.white['100%'], gap: theme.spacing.md, padding: theme.spacing.md },
  lines: { flex: 1, gap: theme.spacing.sm },
});
