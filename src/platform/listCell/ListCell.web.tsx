import { type Ref, useImperativeHandle, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/** What the list asks a cell for. */
type Size = Pick<HTMLElement, 'clientWidth' | 'clientHeight'>;

/**
 * Holds a row of a virtual list. In browsers nothing on a hidden screen has a size: without this the list would believe
 * that all its rows fit into the window, and draw them all behind the screen that covers it.
 */
export function ListCell({ ref, ...props }: ViewProps & { ref?: Ref<Size> }) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => rememberSize(view.current as unknown as HTMLElement), []);
  return <View {...props} ref={view} />;
}

/** Stands in for the size of a row that was never on screen. */
let anyRow: Size = { clientWidth: 0, clientHeight: 0 };

function rememberSize(element: HTMLElement): Size {
  let last: Size | undefined;
  const read = () => {
    const { clientWidth, clientHeight } = element;
    if (clientWidth === 0) return last ?? anyRow;
    last = { clientWidth, clientHeight };
    anyRow = last;
    return last;
  };
  return {
    get clientWidth() {
      return read().clientWidth;
    },
    get clientHeight() {
      return read().clientHeight;
    },
  };
}
