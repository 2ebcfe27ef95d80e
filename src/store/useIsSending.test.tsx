import { act, screen } from '@testing-library/react-native';
import { useMutation } from '@tanstack/react-query';
import { startTransition, Suspense, use, useEffect, useState } from 'react';
import { Text } from 'react-native';

import { renderComponent } from '../../jest/renderComponent';
import { queryClient } from './queryClient';
import { QueryKeys } from './queryKeys';
import { useIsSending } from './useIsSending';

const sleep = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const never = new Promise(() => undefined);
const begin = jest.fn();
let cover = () => {};
let open = () => {};

function Heart() {
  useIsSending(QueryKeys.POST_FAVORITE_HOTEL);
  return null;
}

function CoveredScreen() {
  const [isFrozen, setIsFrozen] = useState(false);
  useEffect(() => {
    cover = () => setIsFrozen(true);
  }, []);
  if (isFrozen) use(never);
  return <Heart />;
}

function NewScreen({ code }: { code: Promise<unknown> }) {
  begin();
  useMutation({ mutationKey: [QueryKeys.CANCEL_RESERVATION] }); // stirs the cache
  use(code);
  return <Text>Open</Text>;
}

function App() {
  const [code, setCode] = useState<Promise<unknown>>();
  useEffect(() => {
    open = () => startTransition(() => setCode(sleep(100)));
  }, []);
  return (
    <>
      <Suspense>
        <CoveredScreen />
      </Suspense>
      <Suspense>{code && <NewScreen code={code} />}</Suspense>
    </>
  );
}

test('a heart that was pressed on a covered screen doesn’t keep the next screen from opening', async () => {
  await renderComponent(<App />);
  await act(async () => cover());
  const heart = queryClient.getMutationCache().build(queryClient, {
    mutationKey: [QueryKeys.POST_FAVORITE_HOTEL],
    mutationFn: () => sleep(300),
  });
  await act(async () => void heart.execute(undefined));
  setTimeout(open); // not in `act`, which would hold React back
  await screen.findByText('Open');
  expect(begin.mock.calls.length).toBeLessThan(5);
});
