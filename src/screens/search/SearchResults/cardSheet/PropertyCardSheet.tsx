import { BottomSheetModal, BottomSheetView } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { SearchResultProperty } from '@/booking/search/types';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { PropertyCard } from '@/components/PropertyCard/PropertyCard';
import type { PropertyCardProps } from '@/components/PropertyCard/types';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { CardDialog } from './CardDialog';
import { useGutter } from '@/components/PropertyCard/useGutter';

interface PropertyCardSheetProps extends Pick<
  PropertyCardProps<SearchResultProperty>,
  'isFavorite' | 'onWishlistPress' | 'wishlistDisabled' | 'isRateLoading'
> {
  ref: RefObject<BottomSheetModal | null>;
  property: SearchResultProperty | null;
  /** Called when the sheet is closed and once it has gone. */
  onDismiss: () => void;
  onPropertyPress: PropertyCardProps<SearchResultProperty>['onPress'];
}

/** The card of the hotel whose pin was pressed. It floats over the map, which can still be used. */
export function PropertyCardSheet({ ref, property, onDismiss, onPropertyPress, ...card }: PropertyCardSheetProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const gutter = useGutter();
  const openProperty: typeof onPropertyPress = (...choice) => {
    ref.current?.dismiss();
    onPropertyPress(...choice);
  };
  const close = () => {
    ref.current?.dismiss();
    onDismiss();
  };
  return (
    <BottomSheetModal
      accessibilityLabel="" // the card says what it is; without these two the sheet calls itself a slider
      accessibilityRole="none"
      accessible={false}
      backgroundComponent={null}
      bottomInset={bottom + spacing.xl}
      detached
      enableDynamicSizing
      enablePanDownToClose
      handleComponent={null}
      onDismiss={onDismiss}
      ref={ref}
      style={{ marginHorizontal: spacing.md + gutter }}
    >
      <BottomSheetView>
        {property && (
          <CardDialog key={property.hotelCode} label={property.hotelName} onClose={close}>
            <PropertyCard {...card} onPress={openProperty} property={property} />
            <View style={styles.handle} />
            <Pressable
              accessibilityLabel={t('components.propertyCardSheet.closeButton')}
              accessibilityRole="button"
              hitSlop={spacing.sm}
              onPress={close}
              style={styles.close}
            >
              <ZANDIcons height={24} icon="close" stroke={LIGHT} width={24} />
            </Pressable>
          </CardDialog>
        )}
      </BottomSheetView>
    </BottomSheetModal>
  );
}

const { color, spacing } = theme;
const LIGHT = color.foreground.default.primaryInverted;

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    backgroundColor: LIGHT,
    borderRadius: 2,
    height: 4,
    pointerEvents: 'none',
    position: 'absolute',
    top: spacing.sm,
    width: 40,
  },
  close: {
    backgroundColor: theme.global.black['40%'], // photos may be as light as the cross
    borderRadius: theme.cornerRadius.full,
    left: spacing.md,
    padding: spacing.xs,
    position: 'absolute',
    top: spacing.md,
  },
});
