import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { useSafePressHandler } from '@/components/ZANDButton/useSafePressHandler';
import { useLocale } from '@/content/useLocale';

import { HeaderButton } from './HeaderButton';
import { NavigationIds } from './NavigationIds';
import { iconColor } from './styles';
import { useGoBack } from './useGoBack';

export function BackButton({ onPress }: { onPress?: () => void }) {
  const { t } = useLocale();
  const goBack = useGoBack();
  const { handleSafePress } = useSafePressHandler();
  return (
    <HeaderButton
      accessibilityLabel={t('common.back')}
      onPress={() => void handleSafePress(onPress ?? goBack)}
      testID={NavigationIds.backButton}
    >
      <ZANDIcons height={18} icon="chevronLeft" stroke={iconColor} width={18} />
    </HeaderButton>
  );
}
