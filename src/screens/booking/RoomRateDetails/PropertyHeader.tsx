import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { Header } from '@/screens/search/shared/calendar/Header';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

interface PropertyHeaderProps {
  hotelName?: string;
  startDate: string;
  endDate: string;
}

/** Which hotel, and when. */
export function PropertyHeader({ hotelName, startDate, endDate }: PropertyHeaderProps) {
  const language = useAppSelector(selectLanguage);
  return (
    <View style={styles.header}>
      <ZANDText accessibilityRole="header" style={styles.name}>
        {hotelName}
      </ZANDText>
      <Header endDate={endDate} language={language} startDate={startDate} variant="clean" />
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { gap: spacing.sm },
  name: {
    ...typography.text.heading,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
});
