import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import { share } from '@/platform/share/share';
import type { ShareContent, ShareOutcome } from '@/platform/share/types';

import { HeaderButton } from './HeaderButton';
import { NavigationIds } from './NavigationIds';
import { iconColor } from './styles';

interface Props {
  accessibilityHint?: string;
  accessibilityLabel?: string;
  content?: ShareContent;
  onPress?: () => void;
  /** Shares in its own way instead of opening the share sheet with the content. */
  onShare?: () => Promise<ShareOutcome | void> | void;
}

export function ShareLinkButton({ accessibilityHint = '', accessibilityLabel, content, onPress, onShare }: Props) {
  const { t } = useLocale();
  const { showSuccessToast, showErrorToast } = useToast();
  const startSharing = () => {
    onPress?.();
    return onShare ? onShare() : content && share(content);
  };
  const shareLink = async () => {
    try {
      const outcome = await startSharing();
      if (outcome === 'copied') showSuccessToast(t('common.copied'));
    } catch (error) {
      console.error('Error sharing:', error);
      showErrorToast(t('common.errorMessage'));
    }
  };
  return (
    <HeaderButton
      accessibilityHint={accessibilityHint}
      accessibilityLabel={accessibilityLabel ?? t('common.share')}
      onPress={() => void shareLink()}
      testID={NavigationIds.shareLinkButton}
    >
      <ZANDIcons height={18} icon="share" stroke={iconColor} width={15} />
    </HeaderButton>
  );
}
