import { type FocusEvent, ScrollView, View, type ViewStyle } from 'react-native';

import type { StickyBoxProps } from './types';

export { ScrollView as StickyScrollView };

/** Browsers hold it themselves. Moved by script it would tremble: they scroll first and tell the page later. */
export function StickyBox({ stickPoint, style, y, ...props }: StickyBoxProps) {
  const held = stickPoint !== undefined && ({ position: 'sticky', top: y - stickPoint } as unknown as ViewStyle);
  return <View {...props} onFocus={uncover} style={[style, held]} />;
}

/**
 * Whoever goes back with the keyboard may reach a link over which the page has slid. Browsers believe it in view, so the
 * page is scrolled back here until it is.
 */
function uncover(event: FocusEvent) {
  const { currentTarget: box, target: link } = event as unknown as Record<'currentTarget' | 'target', HTMLElement>;
  const { bottom, height, left, width } = link.getBoundingClientRect();
  const isCovered = !link.contains(document.elementFromPoint(left + width / 2, bottom - height / 2));
  const next = box.nextElementSibling?.getBoundingClientRect();
  if (isCovered && next && next.top < bottom) box.parentElement?.parentElement?.scrollBy({ top: next.top - bottom });
}
