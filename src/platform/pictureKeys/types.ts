/** What a mouse wheel and the keyboard do with a picture that fills the screen. */
export interface PictureKeys {
  isActive: boolean;
  zoomBy: (factor: number) => void;
  /** One step for an arrow key: -1, 0 or 1 across and down, as the view goes over the picture. */
  move: (across: number, down: number) => void;
  close: () => void;
}
