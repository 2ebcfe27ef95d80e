import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { useLocale } from '@/content/useLocale';

import { HeaderButton } from './HeaderButton';
import { NavigationIds } from './NavigationIds';
import { iconColor } from './styles';

export function EditButton(props: { accessibilityLabel?: string; onPress?: () => void }) {
  const { t } = useLocale();
  return (
    <HeaderButton
      accessibilityLabel={props.accessibilityLabel || t('common.edit')}
      onPress={props.onPress}
      testID={NavigationIds.editButton}
    >
      <ZANDIcons height={20} icon="edit" stroke={iconColor} width={20} />
    </HeaderButton>
  );
}
