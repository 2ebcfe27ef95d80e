import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { useLocale } from '@/content/useLocale';

import { HeaderButton } from './HeaderButton';
import { NavigationIds } from './NavigationIds';
import { iconColor } from './styles';
import { useGoBack } from './useGoBack';

export function CloseButton({ onPress, size = 18 }: { onPress?: () => void; size?: number }) {
  const { t } = useLocale();
  const goBack = useGoBack();
  return (
    <HeaderButton accessibilityLabel={t('common.close')} onPress={onPress ?? goBack} testID={NavigationIds.closeButton}>
      <ZANDIcons height={size} icon="close" stroke={iconColor} width={size} />
    </HeaderButton>
  );
}
