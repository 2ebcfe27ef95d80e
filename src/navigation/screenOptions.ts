import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactElement } from 'react';

import type { ShareContent } from '@/platform/share/types';

/** What a screen may ask of the global header besides the options that every native stack knows. */
export interface GlobalHeaderOptions {
  subtitle?: string;
  headerLeft?: () => ReactElement;
  headerLeftPreset?: 'back' | 'close' | 'closeText';
  headerRight?: () => ReactElement;
  headerRightPreset?: 'share' | 'textButton' | 'editButton' | 'accountButton';
  headerShareContent?: ShareContent;
  /** The text button's text; the spoken label of the edit and account buttons. */
  headerRightText?: string;
  headerRightAction?: () => void;
}

export type ScreenOptions = Omit<NativeStackNavigationOptions, keyof GlobalHeaderOptions> & GlobalHeaderOptions;

/** Marks options as the global header's, which the stack's own type would refuse. */
export const screenOptions = (options: ScreenOptions) => options as NativeStackNavigationOptions;

export const noHeader: ScreenOptions = { headerShown: false };
export const fromRight: ScreenOptions = { animation: 'slide_from_right' };
export const fullScreen: ScreenOptions = { presentation: 'fullScreenModal' };
