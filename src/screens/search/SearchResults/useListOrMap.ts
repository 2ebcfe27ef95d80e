import { useLayoutEffect, useRef, useState } from 'react';

import type { ListViewHandle } from './list/ListView';

/** The row at the upper edge, and how far it reaches beyond. */
function findPlace(list: ListViewHandle) {
  const index = list.getFirstVisibleIndex();
  const top = list.getFirstItemOffset() + (list.getLayout(index)?.y ?? 0);
  return { index, key: list.props.data?.[index]?.key, viewOffset: list.getAbsoluteLastScrollOffset() - top };
}

/** Whoever comes back from the map finds the list where it was, unless another hotel stands there by now. */
export function useListOrMap() {
  const list = useRef<ListViewHandle>(null);
  const place = useRef<ReturnType<typeof findPlace>>(undefined);
  const [listView, setListView] = useState(true);

  // Before the list is seen, or it would jump.
  useLayoutEffect(() => {
    if (!listView || !place.current) return;
    const { key, ...target } = place.current;
    place.current = undefined;
    const isThere = list.current?.props.data?.[target.index]?.key === key;
    if (isThere && target.index > 0) void list.current?.scrollToIndex({ ...target, animated: false });
  }, [listView]);

  return {
    list,
    listView,
    toggleListView: () => {
      if (list.current) place.current = findPlace(list.current);
      setListView(!listView);
    },
    showListFromStart: () => {
      place.current = undefined;
      list.current?.scrollToOffset({ offset: 0, animated: false });
    },
  };
}
