/*
 * Builds the confirmation's header from ordinary screen options, so it can be rendered as a
 * component inside the page. It shows the title, a share button for the given content and, if
 * there is a close handler, a back or close button.
 */
import { BackButton } from '@/components/GlobalHeader/BackButton';
import { CloseButton } from '@/components/GlobalHeader/CloseButton';
import { GlobalHeader } from '@/components/GlobalHeader/GlobalHeader';
import { useLocale } from '@/content/useLocale';
import { type ScreenOptions, screenOptions } from '@/navigation/screenOptions';
import type { ShareContent } from '@/platform/share/types';

interface HeaderLeftProps {
  onPress: () => void;
  variant?: 'back' | 'close';
}

/**
 * Both variants call the same handler; the variant changes just the button, and close is the
 * default.
 */
export const ConfirmationCloseHeaderLeft = ({ onPress, variant = 'close' }: HeaderLeftProps) =>
  variant === 'back' ? <BackButton onPress={onPress} /> : <CloseButton onPress={onPress} />;

interface ConfirmationHeaderProps {
  shareContent: ShareContent;
  onClosePress?: () => void;
  leftVariant?: HeaderLeftProps['variant'];
}

/** The confirmation may lie over a screen, so it brings its own header. */
export function ConfirmationHeader({ shareContent, onClosePress, leftVariant }: ConfirmationHeaderProps) {
  const { t } = useLocale();
  // Undefined without a handler. The spread below then adds no headerLeft key at all.
  const left = onClosePress && <ConfirmationCloseHeaderLeft onPress={onClosePress} variant={leftVariant} />;
  const options: ScreenOptions = {
    title: t('common.confirmation'),
    headerRightPreset: 'share',
    headerShareContent: shareContent,
    ...(left && { headerLeft: () => left }),
  };
  return <GlobalHeader options={screenOptions(options)} />;
}
