/*
 * Connects a share button to one property: the texts for screen readers come from the
 * translations, the sharing from `usePropertyShare`, and `onPress` stays with the caller.
 */
import type { SharedProperty } from '@/booking/sharing/propertyShare';
import { usePropertyShare } from '@/booking/sharing/usePropertyShare';
import { ShareLinkButton } from '@/components/GlobalHeader/ShareLinkButton';
import { useLocale } from '@/content/useLocale';

interface SharePropertyButtonProps {
  /**
   * `city` may be missing, as it may in `CardHotel`.
   */
  property: SharedProperty & { city?: string };
  onPress: () => void;
}

export function SharePropertyButton({ property, onPress }: SharePropertyButtonProps) {
  const { t } = useLocale();
  const { share } = usePropertyShare();
  return (
    <ShareLinkButton
      accessibilityHint={t('common.shareProperty.accessibilityHint')}
      accessibilityLabel={t('common.shareProperty.accessibilityLabel')}
      onPress={onPress}
      onShare={() => share(property)}
    />
  );
}
