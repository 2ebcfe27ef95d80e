import { useAppSelector } from '@/store/hooks';
import { selectTooltip } from '@/store/slices/tooltipSlice';

import { Tooltip } from './Tooltip';

/** The root mounts it last, so that a tooltip lies above every screen and sheet. */
export function TooltipPortal() {
  const tooltip = useAppSelector(selectTooltip);
  return tooltip ? <Tooltip message={tooltip.message} visible={tooltip.visible} /> : null;
}
