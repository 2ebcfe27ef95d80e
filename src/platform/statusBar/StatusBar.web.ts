import type { StatusBarProps } from 'expo-status-bar';

/** A page has no status bar. */
export const StatusBar = (_props: StatusBarProps) => null;
