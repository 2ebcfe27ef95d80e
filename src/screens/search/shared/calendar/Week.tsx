import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { CalendarIds } from './CalendarIds';
import { WEEK_HEIGHT } from './layout';

/** The names of the days above their columns, Sunday first. */
export function Week({ dayNamesShort }: { dayNamesShort: string[] }) {
  return (
    <View style={styles.bar} testID={CalendarIds.week}>
      <View style={styles.week}>
        {dayNamesShort.map((name) => (
          <ZANDText key={name} style={styles.name} testID={`${CalendarIds.week}-${name.toLowerCase()}`}>
            {name.toUpperCase()}
          </ZANDText>
        ))}
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    backgroundColor: color.container.default.subtle,
    height: WEEK_HEIGHT,
    justifyContent: 'center',
  },
  week: { ...formColumn, flexDirection: 'row', paddingHorizontal: spacing.md },
  name: { ...typography.fonts.regular.normal, flex: 1, fontSize: typography.fontSizes.base, textAlign: 'center' },
});
