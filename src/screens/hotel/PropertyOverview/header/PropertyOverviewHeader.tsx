import { BlurView } from 'expo-blur';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { BUTTON_BORDER_RADIUS, BUTTON_SIZE, OverlayHeader } from '@/components/overlays/OverlayHeader';
import { PropertyOverviewIds } from '@/components/PropertyOverviewIds';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import type { SelectedProperty } from '@/store/types/selection';

import { usePropertyOverviewHeader } from './usePropertyOverviewHeader';

interface PropertyOverviewHeaderProps {
  hotel: SelectedProperty;
  /** The picture behind, which Android blurs only by name. */
  blurTarget: RefObject<View | null>;
}

/** The way back, the share button and the heart, over the hotel's photos. */
export function PropertyOverviewHeader({ hotel, blurTarget }: PropertyOverviewHeaderProps) {
  const goBack = useGoBack();
  return (
    <OverlayHeader
      backButtonTestID={PropertyOverviewIds.headerBackButton}
      blurTarget={blurTarget}
      onBackPress={goBack}
      rightContent={hotel.hotelName ? <Actions blurTarget={blurTarget} hotel={hotel} /> : undefined}
      testID={PropertyOverviewIds.header}
    />
  );
}

function Actions({ hotel, blurTarget }: PropertyOverviewHeaderProps) {
  const { t } = useLocale();
  const { isWishlisted, isWishlistDisabled, handleIconClick } = usePropertyOverviewHeader(hotel);
  return (
    <View style={styles.frame}>
      <BlurView blurMethod="dimezisBlurView" blurTarget={blurTarget} intensity={30} style={styles.blur} tint="dark">
        <ZANDButton
          accessibilityLabel={t('common.share')}
          onPress={() => handleIconClick('Share')}
          style={styles.button}
          testID={PropertyOverviewIds.headerShareButton}
          variant="icon"
        >
          <ZANDIcons height={18} icon="share" stroke={WHITE} width={18} />
        </ZANDButton>
        <ZANDButton
          accessibilityLabel={t(isWishlisted ? 'book.search.removeFromFavorites' : 'book.search.addToFavorites')}
          accessibilityState={{ selected: isWishlisted, disabled: isWishlistDisabled }}
          onPress={() => handleIconClick('Wishlist')}
          style={styles.button}
          testID={PropertyOverviewIds.headerWishlistButton}
          variant="icon"
        >
          <ZANDIcons
            fill={isWishlisted ? WHITE : theme.global.black['20%']}
            height={17}
            icon="heart"
            stroke={WHITE}
            width={20}
          />
        </ZANDButton>
      </BlurView>
    </View>
  );
}

const WHITE = theme.color.background.default.lightest;

const styles = StyleSheet.create({
  frame: { borderRadius: BUTTON_BORDER_RADIUS, height: BUTTON_SIZE, overflow: 'hidden' },
  blur: { backgroundColor: theme.global.white['30%'], flexDirection: 'row' },
  button: { alignItems: 'center', height: BUTTON_SIZE, justifyContent: 'center', width: BUTTON_SIZE },
});
