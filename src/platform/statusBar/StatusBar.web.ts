type StatusBarProps = { hidden?: boolean; style?: 'light' | 'dark' | 'auto' };

/** A page has no status bar. */
export const StatusBar = (_props: StatusBarProps) => null;

export const setStatusBarHidden = (_isHidden: boolean, _animation?: 'none'): void => undefined;
