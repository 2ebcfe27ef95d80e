import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { GlobalHeaderOptions } from '@/navigation/screenOptions';

import { HeaderButton } from './HeaderButton';
import { NavigationIds } from './NavigationIds';
import { ShareLinkButton } from './ShareLinkButton';
import { iconColor, styles } from './styles';

export function HeaderRight({ options }: { options: GlobalHeaderOptions }) {
  const { headerRight, headerRightAction, headerRightPreset, headerRightText = '', headerShareContent } = options;
  if (headerRight) return headerRight();
  switch (headerRightPreset) {
    case 'share':
      return <ShareLinkButton content={headerShareContent ?? { message: '' }} />;
    case 'textButton':
      return <TextButton onPress={headerRightAction} text={headerRightText} />;
    case 'editButton':
      return <EditButton accessibilityLabel={headerRightText} onPress={headerRightAction} />;
    case 'accountButton':
      return <AccountButton accessibilityLabel={headerRightText} onPress={headerRightAction} />;
    default:
      return null;
  }
}

function TextButton({ onPress, text }: { onPress?: () => void; text: string }) {
  return (
    <HeaderButton accessibilityLabel={text} onPress={onPress} testID={NavigationIds.textLinkButton}>
      <ZANDText style={[styles.buttonText, styles.atEnd]}>{text}</ZANDText>
    </HeaderButton>
  );
}

function EditButton(props: { accessibilityLabel?: string; onPress?: () => void }) {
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

function AccountButton(props: { accessibilityLabel?: string; onPress?: () => void }) {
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
