import type { GlobalHeaderOptions } from '@/app/navigation/screenOptions';

import { AccountButton } from './AccountButton';
import { EditButton } from './EditButton';
import { ShareLinkButton } from './ShareLinkButton';
import { TextButton } from './TextButton';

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
