import { useWindowDimensions } from 'react-native';

/** The share of the screen that a sheet takes, or more where its content, in points, would hide under the edge: "45%". */
export function useSheetHeight(share: number, contentHeight: number): string {
  const { fontScale, height } = useWindowDimensions();
  return `${100 * Math.max(share, Math.min(0.9, (contentHeight * fontScale) / height))}%`;
}
