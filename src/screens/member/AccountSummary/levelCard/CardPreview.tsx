/*
 * Shows a thumbnail of the card for a tier code and level, with a link under it that reports the
 * press and then calls back to the owner. It opens nothing itself; where the press leads is for
 * the owner to decide.
 */
import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { ZANDImage } from '@/components/ZANDImage/ZANDImage';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { getTierCardImage } from '@/screens/rewards/shared/memberTier';

import { createAccountHomeLinkClickDataEvent } from '../accountEvents';
import { useMemberProfileData } from '../useMemberProfileData';

interface CardPreviewProps {
  /**
   * Code and level may both be missing, and go to the picture lookup as they are.
   */
  tierCode?: string;
  tierLevel?: string;
  onPress: () => void;
}

/** The member's card in small, and the way to the whole one. */
export function CardPreview({ tierCode, tierLevel, onPress }: CardPreviewProps) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { firstName } = useMemberProfileData();
  // Used for the link and for the event, so the event names the words the member saw, in their
  // language.
  const label = t('account.viewCard');
  const open = () => {
    dispatchEvent(createAccountHomeLinkClickDataEvent({ headerText: `Hi ${firstName}`, linkText: label }));
    onPress();
  };
  return (
    <View style={styles.column}>
      <ZANDImage contentFit="contain" source={getTierCardImage(tierCode, tierLevel)} style={styles.picture} />
      <ZANDTextLink label={label} onPress={open} variant="secondaryActionLink" />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: theme.spacing.xxs, width: 72 },
  picture: { height: 45, width: 72 },
});
