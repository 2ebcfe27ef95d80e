/*
 * Opens the phone's share sheet. Android reports every closing as shared, so `dismissed` comes
 * from iPhones only.
 */
import { Share } from 'react-native';

import type { ShareContent, ShareOutcome } from './types';

export async function share({ message, url, title }: ShareContent): Promise<ShareOutcome> {
  const { action } = await Share.share({ message: url ? `${message}\n${url}` : message, title });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}
