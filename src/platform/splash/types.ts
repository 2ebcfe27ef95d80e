export interface LaunchPictureProps {
  /** Lets it fade away. */
  isLeaving?: boolean;
}
