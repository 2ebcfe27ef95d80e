/*
 * Shows the one thing that fits the state of a stay lookup: a spinner, an explanation of what went
 * wrong, or the form. The outer component lays out the screen, and the inner one turns the flags
 * of the lookup hook into a view. The hook lives above the form, so a search goes on and its state
 * is kept while the form is off the screen.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import { TroubleMessage } from '@/components/NoConnection/TroubleMessage';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { StaysIds } from '@/screens/stays/shared/StaysIds';
import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';

import { Unauthenticated } from './Unauthenticated';
import { useStayLookup } from './useStayLookup';

/** Where somebody who isn't signed in finds one stay. */
export function MyStaysUnauth() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <FocusAwareStatusBar style="dark" />
      <Lookup />
    </View>
  );
}

function Lookup() {
  const { t } = useLocale();
  const { search, showForm, retry, hasFailed, mayHaveNewNumber, isUnknown, isLookingUp } = useStayLookup();
  const backToForm = { label: t('common.back'), onPress: showForm };
  // Comes first because it also covers the moment between finding a stay and leaving for its page,
  // in which the form would otherwise flash up.
  if (isLookingUp) return <FullscreenLoadingSpinner />;
  // Has to precede the general failure: a lost answer is an error too, so hasFailed is also true
  // then and would offer a retry instead.
  if (mayHaveNewNumber) {
    return (
      <TroubleMessage description={t('stays.lookup.newNumber')} remedy={backToForm} title={t('stays.lookup.failed')} />
    );
  }
  if (hasFailed) return <LoadTrouble onRetry={retry} title={t('stays.lookup.failed')} wayOut={backToForm} />;
  if (isUnknown) {
    return (
      <TroubleMessage
        description={t('stays.lookup.notFoundDescription')}
        remedy={{ label: t('stays.lookup.tryAgain'), onPress: showForm }}
        testID={StaysIds.noReservationFoundText}
        title={t('stays.lookup.notFoundTitle')}
      />
    );
  }
  return <Unauthenticated onSearch={search} />;
}

const styles = StyleSheet.create({ screen: { backgroundColor: theme.color.background.default.subtle, flex: 1 } });
