/*
 * Closes the activity list with a divider and a link to the help page. A press first reports the
 * click and then opens the address, which is looked up among the translated texts. The space below
 * depends on whether the bar is pinned over the list: a large fixed padding lifts the link above
 * it, otherwise the safe area's inset is enough.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { theme } from '@/components/theme/theme';
import { ZANDDivider } from '@/components/ZANDDivider/ZANDDivider';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';

import { createMyActivityLinkClickDataEvent } from './myActivityEvents';
import { MyActivityIds } from './MyActivityIds';

/** Whom to ask when the list lacks something. Above the pinned bar it can be scrolled clear of it. */
export function MissingPoints({ isAboveBar }: { isAboveBar: boolean }) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { openLink } = useOpenExternalLink();
  const { dispatchEvent } = useAnalytics();
  const ask = () => {
    // The link's text is fixed here, not translated, so the event reads the same in each language.
    dispatchEvent(createMyActivityLinkClickDataEvent({ linkText: 'Missing Points' }));
    return openLink(t('account.helpSupport.items.contactUsUrl'), { partnerId: 'SALESFORCE_HELP' });
  };
  return (
    <View style={{ paddingBottom: isAboveBar ? spacing['12xl'] : bottom, paddingTop: spacing.base }}>
      <ZANDDivider />
      <ZANDTextLink
        accessibilityRole="link"
        containerStyle={styles.link}
        label={t('activity.missingPointsLink')}
        onPress={ask}
        testID={MyActivityIds.missingPointsLink}
      />
    </View>
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  link: { alignSelf: 'center', marginTop: spacing.sm, minHeight: 44, padding: spacing.sm },
});
