import { StyleSheet, View } from 'react-native';

import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { ScreenDetails } from '@/components/ScreenDetails/ScreenDetails';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { HotelNotice } from '../shared/HotelNotice';
import { HotelPoliciesGridComponent } from './HotelPoliciesGridComponent';
import { HotelPoliciesScreenIds as ids } from './HotelPoliciesScreenIds';
import { HotelPoliciesSimpleComponent } from './HotelPoliciesSimpleComponent';
import { useHotelPoliciesScreen } from './useHotelPoliciesScreen';

/** The house rules. */
export function HotelPoliciesScreen() {
  const { t } = useLocale();
  const {
    hotelPoliciesData: rules,
    hotelPoliciesLabels: labels,
    isLoading,
    hasFailed,
    retry,
  } = useHotelPoliciesScreen();
  const sections = [
    [labels.childrenStayPolicy, rules.childrenStayFreePolicy, ids.childrenStayFreeSection],
    [labels.petPolicy, rules.petPolicy, ids.petPolicySection],
    [labels.smokePolicy, rules.smokeFreePolicy, ids.smokingPolicySection],
    [labels.generalInformation, rules.generalInformation, ids.generalInformationSection],
    [t('stays.cancellationPolicy.screenTitle'), rules.cancellationPolicy, ids.cancellationPolicySection],
  ] as const;

  if (isLoading) return <FullscreenLoadingSpinner />;
  if (hasFailed) return <HotelNotice message={t('common.errorMessage')} onRetry={retry} />;
  if (Object.values(rules).every((rule) => rule === '')) {
    return <HotelNotice message={t('book.propertyOverview.hotelPolicies.noPoliciesAvailable')} />;
  }
  return (
    <ScreenDetails scrollable>
      <View style={styles.sections} testID={ids.container}>
        {(rules.checkInTime || rules.checkOutTime) && (
          <HotelPoliciesGridComponent
            checkInTime={rules.checkInTime}
            checkOutTime={rules.checkOutTime}
            hotelPoliciesLabels={labels}
            testID={ids.checkInOutSection}
            title={t('book.propertyOverview.hotelPolicies.checkInOut')}
          />
        )}
        {sections.map(
          ([title, description, testID]) =>
            description !== '' && (
              <HotelPoliciesSimpleComponent description={description} key={testID} testID={testID} title={title} />
            ),
        )}
      </View>
    </ScreenDetails>
  );
}

const styles = StyleSheet.create({ sections: { gap: theme.spacing.base } });
