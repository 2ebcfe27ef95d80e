/*
 * Lays out the two dates of a stay in a row with an arrow between them. The default variant is a
 * screen's own header, with room for the status bar and a back button; the clean one is just the
 * row.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';

import { BackButton } from './BackButton';
import { CalendarIds } from './CalendarIds';
import { HeaderDate } from './HeaderDate';
import { HEADER_HEIGHT } from './layout';

interface HeaderProps {
  /** "yyyy-MM-dd". */
  startDate?: string;
  endDate?: string;
  language: string;
  /** "clean" is the dates alone, for screens with a header of their own. */
  variant?: 'default' | 'clean';
}

/** Check-in and check-out, with the way back on their left. */
export function Header({ startDate, endDate, language, variant = 'default' }: HeaderProps) {
  // The larger of inset and spacing is used: an inset of 47 is kept as it is, while an inset of 0
  // still leaves a small margin.
  const { top } = useSafeAreaInsets();
  // Outside a navigator's screen this context is undefined, where useNavigation would throw.
  // BackButton is then left out.
  const isInNavigator = useContext(NavigationContext) !== undefined;
  const isClean = variant === 'clean';
  return (
    <View
      style={isClean ? styles.cleanRow : [styles.row, { marginTop: Math.max(top, theme.spacing.sm) }]}
      testID={CalendarIds.header}
    >
      {!isClean && isInNavigator && <BackButton />}
      <HeaderDate date={startDate} isClean={isClean} language={language} side="checkIn" />
      <ZANDIcons height={20} icon="arrowRight" strokeWidth={1.6} width={20} />
      <HeaderDate date={endDate} isClean={isClean} language={language} side="checkOut" />
    </View>
  );
}

/**
 * The margin on both sides of the dates. BackButton is shifted to the left and reaches into it.
 */
const SIDE = 30;

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    alignSelf: 'stretch',
    flexDirection: 'row',
    height: HEADER_HEIGHT,
    marginBottom: theme.spacing.md,
    marginHorizontal: SIDE,
  },
  cleanRow: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.lg, justifyContent: 'center' },
});
