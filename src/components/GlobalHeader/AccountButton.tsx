import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { useLocale } from '@/content/useLocale';

import { HeaderButton } from './HeaderButton';
import { NavigationIds } from './NavigationIds';
import { iconColor } from './styles';

export function AccountButton(props: { accessibilityLabel?: string; onPress?: () => void }) {
  const { t } = useLocale();
  return (
    <HeaderButton
      accessibilityLabel={props.accessibilityLabel || t('common.signIn')}
      onPress={props.onPress}
      testID={NavigationIds.accountButton}
    >
      <ZANDIcons height={20} icon="account" stroke={iconColor} width={20} />
    </HeaderButton>
  );
}
