import { useState } from 'react';

import { useSelectBookWithPoints } from '@/booking/rates/useSelectBookWithPoints';
import { useAppSelector } from '@/store/hooks';
import { selectBookWithPoints } from '@/store/slices/bookingSlice';

import { type FilterValue } from './useFilterValue';
import { viewByFromBookWithPoints, ViewByOptionEnum } from './options';

/** Money or points: the search's own choice, which the header changes too. */
export function useViewBy(): FilterValue<ViewByOptionEnum> {
  const selectWithPoints = useSelectBookWithPoints();
  const applied = viewByFromBookWithPoints(useAppSelector(selectBookWithPoints));
  const [choice, setChoice] = useState({ pending: applied, madeUnder: applied });
  const pending = choice.madeUnder === applied ? choice.pending : applied;
  const clear = () => setChoice({ pending: applied, madeUnder: applied });
  return {
    applied,
    pending,
    setPending: (value) => setChoice({ pending: value, madeUnder: applied }),
    apply: () => {
      if (pending === applied) return;
      clear(); // a guest who is asked about several rooms may yet decide against points
      selectWithPoints(pending === ViewByOptionEnum.Points);
    },
    clear,
  };
}
