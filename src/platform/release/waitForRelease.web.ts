let isDown = false;
const waiting: (() => void)[] = [];

const press = ({ button }: MouseEvent) => {
  isDown = button === 0;
};
/** After the click, which follows at once. */
const release = () =>
  setTimeout(() => {
    isDown = false;
    for (const go of waiting.splice(0)) go();
  });

/** For screens that are going to wait. However many ask, browsers listen once. */
export function watchMouse(): void {
  window.addEventListener('mousedown', press, true);
  window.addEventListener('mouseup', release, true);
  window.addEventListener('dragend', release, true);
}

/**
 * A mouse that goes down on a button takes the focus from the field before. A message that came now would push the button
 * away, and the press would miss it.
 */
export const waitForRelease = (): Promise<void> =>
  new Promise((resolve) => {
    if (isDown) waiting.push(resolve);
    else resolve();
  });
