/*
 * Draws one entry as a row with its texts on the left and its points on the right. Only entries of
 * the stay type can be pressed: a press reports the click and opens the details with the whole
 * activity as parameter. Both kinds share Content, so they differ only in the touchable around
 * them and the colour of the title.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { MemberActivityItem } from '@/navigation/offerParams';
import { Screens } from '@/navigation/screens';

import { ActivityTypeFilter } from '../activityFilters';
import { createMyActivityLinkClickDataEvent } from '../myActivityEvents';

interface ActivityItemProps {
  activity: MemberActivityItem;
  /** The others have a line above them. */
  isFirst: boolean;
}

/** What was done, and the points that it brought or cost. A stay has more to tell. */
export function ActivityItem({ activity, isFirst }: ActivityItemProps) {
  const { navigate } = useNavigation();
  const { dispatchEvent } = useAnalytics();
  // The style list accepts false, so the first row simply gets no border.
  const row = [styles.row, !isFirst && styles.line];
  // Decided by the type's exact text, not by whether stay data is present. An entry of another
  // type with stay data has a title such as "STAY / 2 Nights" but remains a plain row.
  if (activity.transaction.typeDescription !== ActivityTypeFilter.STAY) {
    return (
      <View style={row}>
        <Content activity={activity} />
      </View>
    );
  }
  const open = () => {
    dispatchEvent(createMyActivityLinkClickDataEvent({ linkText: activity.title }));
    navigate(Screens.ActivityDetails, { activity });
  };
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={open} style={row}>
      <Content activity={activity} isLink />
    </TouchableOpacity>
  );
}

/** Digits as the device groups them, unlike those of the balance. Made once: lists need many. */
const deviceNumbers = new Intl.NumberFormat();

/**
 * Points that were spent are negative and keep their sign: -15000 reads as "-15,000" on a device
 * with English grouping.
 */
function Content({ activity, isLink = false }: { activity: MemberActivityItem; isLink?: boolean }) {
  const { t } = useLocale();
  return (
    <>
      <View style={styles.texts}>
        <ZANDText style={[styles.title, isLink && styles.link]}>{activity.title}</ZANDText>
        <ZANDText style={styles.small}>{activity.subtitle}</ZANDText>
      </View>
      <View style={styles.amount}>
        <ZANDText style={styles.title}>{deviceNumbers.format(activity.points)}</ZANDText>
        <ZANDText style={styles.small}>{t('activity.pointsLabel').toUpperCase()}</ZANDText>
      </View>
    </>
  );
}

const { color, spacing, typography } = theme;

/**
 * Order matters where theme styles are spread: title sets its size and colour after the font and
 * so wins, while in small the note style comes last and wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.base, padding: spacing.base },
  line: { borderTopColor: color.border.default.subtle, borderTopWidth: 1 },
  texts: { flex: 1, gap: spacing.xs },
  amount: { alignItems: 'flex-end', gap: spacing.xs },
  title: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
    lineHeight: 20,
  },
  link: { color: color.foreground.brand.link },
  small: { color: color.foreground.default.secondary, ...typography.text.note },
});
