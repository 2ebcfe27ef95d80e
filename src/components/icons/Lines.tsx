import { Path, type PathProps } from 'react-native-svg';

/** The strokes of an outline drawing, with round ends and corners. */
export function Lines(props: PathProps) {
  return <Path strokeLinecap="round" strokeLinejoin="round" {...props} />;
}
