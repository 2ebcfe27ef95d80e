import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { HeaderButton } from './HeaderButton';
import { NavigationIds } from './NavigationIds';
import { styles } from './styles';
import { useGoBack } from './useGoBack';

export function CloseTextButton() {
  const { t } = useLocale();
  const goBack = useGoBack();
  return (
    <HeaderButton accessibilityLabel={t('common.close')} onPress={goBack} testID={NavigationIds.closeButton}>
      <ZANDText style={[styles.buttonText, styles.atStart]}>{t('common.close')}</ZANDText>
    </HeaderButton>
  );
}
