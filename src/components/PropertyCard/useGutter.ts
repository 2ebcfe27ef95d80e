import { useWindowDimensions } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';

/** What is left free on both sides of the column in which cards, lists and forms stand. */
export const getGutter = (windowWidth: number): number => Math.max(0, (windowWidth - formColumn.maxWidth) / 2);

export const useGutter = (): number => getGutter(useWindowDimensions().width);
