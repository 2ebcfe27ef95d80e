/*
 * Runs the lookup of one stay and tells the screen how it stands. A search saves the entries in
 * the store, then a mutation takes the answer from the query cache or fetches it, and a stay that
 * is found is opened on the page that suits it. Leaving the screen clears both the store and the
 * mutation, which ends the lookup for this screen.
 */
import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';

import { AnswerLostError } from '@/booking/stays/answerLost';
import { buildReservationFromRetrieveResponse } from '@/booking/stays/buildReservationFromRetrieveResponse';
import { isRetrieveResponseInStay } from '@/booking/stays/stayWindow';
import { getRetrieveReservationQuery } from '@/booking/stays/useRetrieveReservation';
import type { MyStaysStackParams, RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import type { RetrieveReservationRequest } from '@/services/reservations/types';
import { useAppDispatch } from '@/store/hooks';
import {
  clearForm,
  setConfirmationNumber,
  setFirstName,
  setLastName,
  type StaysState,
} from '@/store/slices/staysSlice';

import { getStayPage } from '../shared/getStayPage';

/** Finds a stay by its number and the guest's name, and opens it. Whoever leaves meanwhile isn't brought back. */
export function useStayLookup() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<RouteParams & MyStaysStackParams>>();
  const queryClient = useQueryClient();

  const { data, error, mutate, reset, status, variables } = useMutation({
    mutationFn: async (request: RetrieveReservationRequest) => {
      // A cached answer that holds a stay is used as it is. One without a stay goes through
      // fetchQuery, which follows the query's own rules on stale data.
      const query = getRetrieveReservationQuery(request);
      const known = queryClient.getQueryData(query.queryKey);
      return known?.retrieve ? known : queryClient.fetchQuery(query);
    },
  });

  const lookUp = (request: RetrieveReservationRequest) =>
    mutate(request, {
      // Given to mutate and not to useMutation, so it isn't called once the mutation has been
      // reset or the component is gone. That is what keeps a late answer from navigating.
      onSuccess: (answer) => {
        // An answer without a stay is no error; it ends up as isUnknown.
        if (!answer.retrieve) return;
        const reservation = buildReservationFromRetrieveResponse(answer, request);
        // A current stay is singled out before getStayPage is asked, and its page gets the
        // reservation alone.
        if (isRetrieveResponseInStay(answer)) return navigation.navigate(Screens.InStays, { reservation });
        return navigation.navigate(getStayPage(reservation), {
          confirmationNumber: reservation.confirmationNumber,
          reservation,
        });
      },
    });

  const search = ({ firstName, lastName, confirmationNumber }: StaysState) => {
    // Saved before the request starts, because the form unmounts while it is pending and reads
    // these values when it mounts again.
    dispatch(setFirstName(firstName));
    dispatch(setLastName(lastName));
    dispatch(setConfirmationNumber(confirmationNumber));
    lookUp({ confirmation: confirmationNumber, firstName, lastName });
  };

  // Whoever comes back, from the stay or from another tab, begins with an empty form.
  useFocusEffect(
    useCallback(
      () => () => {
        dispatch(clearForm());
        reset();
      },
      [dispatch, reset],
    ),
  );

  // Before the first search no flag is set. Afterwards exactly one of hasFailed, isUnknown and
  // isLookingUp is true, and mayHaveNewNumber can be true only alongside hasFailed.
  return {
    search,
    /** Back to the form, as it was filled. */
    showForm: reset,
    // Repeats the last request with the same entries; before any search there is none, and nothing
    // happens.
    retry: () => variables && lookUp(variables),
    hasFailed: status === 'error',
    /** Its change got no answer. */
    mayHaveNewNumber: error instanceof AnswerLostError,
    isUnknown: status === 'success' && !data.retrieve,
    /** Also until the stay that was found has opened. */
    isLookingUp: status === 'pending' || (status === 'success' && Boolean(data.retrieve)),
  };
}
