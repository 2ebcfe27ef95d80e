import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { formatPointsString } from '@/content/money/formatPointsString';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { type ActivityDateFilter, type ActivityTypeFilter, dateOptions, typeOptions } from './activityFilters';
import { FilterDropdown } from './FilterDropdown';
import { MyActivityIds } from './MyActivityIds';

interface ActivityFiltersCardProps {
  /** Missing when nobody knows. */
  totalPoints?: number;
  activityType: ActivityTypeFilter;
  activityDate: ActivityDateFilter;
  onActivityTypeChange: (value: ActivityTypeFilter) => void;
  onActivityDateChange: (value: ActivityDateFilter) => void;
  /** Reports know the two filters by fixed names. */
  onDropdownOpen: (headerText: string) => void;
  onDropdownSelect: (headerText: string, selectedValue: string) => void;
}

/** The balance, and what of the activity is shown. */
export function ActivityFiltersCard({ totalPoints, ...props }: ActivityFiltersCardProps) {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const { onDropdownOpen, onDropdownSelect } = props;
  return (
    <View style={styles.card} testID={MyActivityIds.activityFiltersCardContainer}>
      <View style={styles.balance}>
        <ZANDText style={styles.points} testID={MyActivityIds.activityFiltersCardPointsValue}>
          {totalPoints === undefined ? '--' : formatPointsString(language, totalPoints)}
        </ZANDText>
        <ZANDText style={styles.unit} testID={MyActivityIds.activityFiltersCardPointsLabel}>
          {t('common.points').toUpperCase()}
        </ZANDText>
      </View>
      <View style={styles.filters}>
        <FilterDropdown
          label={t('account.activityFilters.labels.activityType')}
          onChange={props.onActivityTypeChange}
          onOpen={() => onDropdownOpen('Activity Type')}
          onSelect={(label) => onDropdownSelect('Activity Type', label)}
          options={typeOptions}
          testID={MyActivityIds.activityFiltersCardActivityType}
          value={props.activityType}
        />
        <FilterDropdown
          label={t('account.activityFilters.labels.activityDate')}
          onChange={props.onActivityDateChange}
          onOpen={() => onDropdownOpen('Activity Date')}
          onSelect={(label) => onDropdownSelect('Activity Date', label)}
          options={dateOptions}
          testID={MyActivityIds.activityFiltersCardActivityDate}
          value={props.activityDate}
        />
      </View>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    gap: spacing.base,
    padding: spacing.base,
  },
  balance: { alignItems: 'baseline', columnGap: spacing.sm, flexDirection: 'row', flexWrap: 'wrap' },
  points: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes['8xxl'],
    lineHeight: 44,
  },
  unit: { color: color.foreground.default.secondary, ...typography.text.body },
  filters: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
