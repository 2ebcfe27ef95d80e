import type { GlobalHeaderOptions } from '@/app/navigation/screenOptions';

import { BackButton } from './BackButton';
import { CloseButton } from './CloseButton';
import { CloseTextButton } from './CloseTextButton';

const presets = { back: BackButton, close: CloseButton, closeText: CloseTextButton };

export function HeaderLeft({ canGoBack, options }: { canGoBack: boolean; options: GlobalHeaderOptions }) {
  const { headerLeft, headerLeftPreset } = options;
  if (headerLeft) return headerLeft();
  const Preset = headerLeftPreset && presets[headerLeftPreset];
  if (Preset) return <Preset />;
  return canGoBack ? <BackButton /> : null;
}
