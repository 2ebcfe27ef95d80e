import { Path } from 'react-native-svg';

interface LinesProps {
  d: string;
  stroke: string;
  /** The root's when not given. */
  strokeWidth?: number;
  fill?: string;
  opacity?: number;
}

/** The strokes of an outline drawing, with round ends and corners. */
export function Lines(props: LinesProps) {
  return <Path strokeLinecap="round" strokeLinejoin="round" {...props} />;
}
