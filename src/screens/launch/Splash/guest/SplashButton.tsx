import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';

type SplashButtonProps = Pick<
  ComponentProps<typeof TouchableOpacity>,
  'activeOpacity' | 'disabled' | 'hitSlop' | 'onPress' | 'style' | 'testID'
> & {
  label: string;
  textStyle: ComponentProps<typeof ZANDText>['style'];
};

/** Looks the same before it can be used: on this screen it is only still on its way. */
export const SplashButton = ({ label, textStyle, ...props }: SplashButtonProps) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} {...props}>
    <ZANDText style={textStyle}>{label}</ZANDText>
  </TouchableOpacity>
);
