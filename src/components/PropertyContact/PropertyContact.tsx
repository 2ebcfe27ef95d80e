import { Pressable, StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { ContactButton } from './ContactButton';
import { type PropertyContactOptions, usePropertyContact } from './usePropertyContact';

export const PHONE_ICON_SIZE = 24;
export const CHAT_ICON_SIZE = 32;

interface PropertyContactProps extends PropertyContactOptions {
  shouldShowTextButton?: boolean;
}

/** Where a hotel is, and how to reach it. */
export function PropertyContact({ shouldShowTextButton = false, ...hotel }: PropertyContactProps) {
  const { t } = useLocale();
  const { hotelName, phone, hotelAddressLine } = hotel;
  const { cityLine, openAddress, askAboutAddress, askToCall, sendText } = usePropertyContact(hotel);
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityHint={t('book.propertyOverview.openInMaps')}
        accessibilityRole="button"
        onLongPress={askAboutAddress}
        onPress={openAddress}
        style={({ pressed }) => [styles.address, pressed && styles.pressed]}
        testID={PropertyOverviewIds.propertyContactAddressContainer}
      >
        <ZANDIcons height={21.696} icon="locationPin" strokeWidth={2} width={15.938} />
        <View style={styles.lines} testID={PropertyOverviewIds.propertyAddressContainer}>
          {Boolean(hotelAddressLine) && <ZANDText style={styles.line}>{hotelAddressLine}</ZANDText>}
          <ZANDText style={styles.line}>{cityLine}</ZANDText>
        </View>
      </Pressable>
      <View style={styles.buttons}>
        <ContactButton
          accessibilityLabel={t('components.propertyContact.callHotelLabel', { hotelName, phone })}
          disabled={!phone}
          onPress={askToCall}
          testID={PropertyOverviewIds.phoneButton}
        >
          <ZANDIcons height={PHONE_ICON_SIZE} icon="phone" width={PHONE_ICON_SIZE} />
        </ContactButton>
        {shouldShowTextButton && (
          <ContactButton
            accessibilityLabel={t('components.propertyContact.textHotelLabel', { hotelName })}
            disabled={!phone}
            onPress={sendText}
            testID={PropertyOverviewIds.textButton}
          >
            <ZANDIcons height={CHAT_ICON_SIZE} icon="chat" stroke={theme.brand.zan.brand1} width={CHAT_ICON_SIZE} />
          </ContactButton>
        )}
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.base,
    justifyContent: 'space-between',
    paddingVertical: spacing.sm,
  },
  address: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: spacing.sm, minHeight: 44 },
  pressed: { opacity: 0.6 },
  lines: { flex: 1 },
  line: { color: color.foreground.default.secondary, ...typography.text.note },
  buttons: { flexDirection: 'row', gap: spacing.base },
});
