import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { StatusBar } from '@/platform/statusBar/StatusBar';

type FocusAwareStatusBarProps = { style?: 'light' | 'dark' | 'auto'; hidden?: boolean };

/** A status-bar setting that holds only while its screen is the focused one. */
export function FocusAwareStatusBar({ style, hidden }: FocusAwareStatusBarProps) {
  return useSafeIsFocused() ? <StatusBar hidden={hidden} style={style} /> : null;
}
