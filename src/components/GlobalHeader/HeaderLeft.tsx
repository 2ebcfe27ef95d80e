import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { GlobalHeaderOptions } from '@/navigation/screenOptions';

import { BackButton } from './BackButton';
import { CloseButton } from './CloseButton';
import { HeaderButton } from './HeaderButton';
import { NavigationIds } from './NavigationIds';
import { styles } from './styles';
import { useGoBack } from './useGoBack';

const presets = { back: BackButton, close: CloseButton, closeText: CloseTextButton };

export function HeaderLeft({ canGoBack, options }: { canGoBack: boolean; options: GlobalHeaderOptions }) {
  const { headerLeft, headerLeftPreset } = options;
  if (headerLeft) return headerLeft();
  const Preset = headerLeftPreset && presets[headerLeftPreset];
  if (Preset) return <Preset />;
  return canGoBack ? <BackButton /> : null;
}

function CloseTextButton() {
  const { t } = useLocale();
  const goBack = useGoBack();
  return (
    <HeaderButton accessibilityLabel={t('common.close')} onPress={goBack} testID={NavigationIds.closeButton}>
      <ZANDText style={[styles.buttonText, styles.atStart]}>{t('common.close')}</ZANDText>
    </HeaderButton>
  );
}
