import { LockIcon } from '@/components/icons/drawings/Lock';

import type { ZANDTextInputProps } from './types';

export const EndIcon = ({ uiState, rightIcon }: Pick<ZANDTextInputProps, 'uiState' | 'rightIcon'>) =>
  uiState === 'Locked' ? <LockIcon /> : rightIcon;
