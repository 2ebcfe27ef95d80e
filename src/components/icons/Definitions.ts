import type { ComponentType, PropsWithChildren } from 'react';
import { Defs } from 'react-native-svg';

/** Holds a drawing's gradients. The library's types for browsers forget that it has children. */
export const Definitions = Defs as ComponentType<PropsWithChildren>;
