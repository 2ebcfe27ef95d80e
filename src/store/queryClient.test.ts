import { dehydrate, onlineManager } from '@tanstack/react-query';

import { queryClient } from './queryClient';

afterEach(() => {
  onlineManager.setOnline(true);
  queryClient.clear();
});

const mutationFn = async () => Promise.reject(new Error('Network Error'));

/** Books a room over a network that isn't there. */
const book = (options = {}) => {
  const mutation = queryClient.getMutationCache().build(queryClient, { mutationFn, ...options });
  return mutation.execute({ card: '4111' });
};

test('a change without a network fails at once, and what was sent is kept nowhere', async () => {
  onlineManager.setOnline(false);
  await expect(book()).rejects.toThrow('Network Error');
  void book({ networkMode: 'online' }); // waits for the network
  expect(dehydrate(queryClient).mutations).toEqual([]);
});
