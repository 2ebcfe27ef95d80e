/*
 * Shows a text link that names the number of rooms and opens an address on press. The address
 * comes from the translations like the label does, so it can differ by language; where it is
 * empty, a press opens nothing.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { openUrl } from '@/platform/links/links';

import { PartyCompositionIds } from '../PartyCompositionIds';

/** Leads groups that need more rooms to the company's page for them. */
export function MaxRoomsLink({ rooms }: { rooms: number }) {
  const { t } = useLocale();
  const address = t('book.party.maxRoomLink');
  return (
    <ZANDTextLink
      accessibilityRole="link"
      containerStyle={styles.link}
      label={t('book.party.maxRoomText', { rooms })}
      onPress={() => (address ? openUrl(address) : undefined)}
      testID={PartyCompositionIds.maxRoomLinkText}
    />
  );
}

/**
 * The negative margin pulls the link up, closer to what stands above it.
 */
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', marginTop: -theme.spacing.sm, paddingBottom: theme.spacing.base },
});
