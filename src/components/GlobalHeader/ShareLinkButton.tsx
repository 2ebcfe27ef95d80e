import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { useLocale } from '@/content/useLocale';
import { share } from '@/platform/share/share';
import type { ShareContent } from '@/platform/share/types';

import { HeaderButton } from './HeaderButton';
import { NavigationIds } from './NavigationIds';
import { iconColor } from './styles';

interface Props {
  accessibilityHint?: string;
  accessibilityLabel?: string;
  content?: ShareContent;
  onPress?: () => void;
  /** Shares in its own way instead of opening the share sheet with the content. */
  onShare?: () => Promise<void> | void;
}

export function ShareLinkButton({ accessibilityHint = '', accessibilityLabel, content, onPress, onShare }: Props) {
  const { t } = useLocale();
  const shareLink = async () => {
    try {
      onPress?.();
      if (onShare) await onShare();
      else if (content) await share(content);
    } catch (error) {
      console.error('Error sharing:', error);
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
