import { queryClient } from '@/store/queryClient';
import { hasMark } from '@/store/queryKeys';
import { store } from '@/store/store';

const unmarked = new Set<string>();
const isMemberData = hasMark('member');

/**
 * Whatever names the signed-in member must be marked as the member's, or the next one on this phone finds it. Every test
 * that signs somebody in checks that for all families it loads.
 */
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success' || isMemberData(event.query)) return;
  const { membership_number: number, email } = store.getState().auth.user ?? {};
  const content = JSON.stringify([event.query.queryKey, event.query.state.data]);
  const isNamed = [number, email].some((name) => typeof name === 'string' && name.length > 5 && content.includes(name));
  if (isNamed) unmarked.add(event.query.queryKey[0]);
});

afterEach(() => {
  const families = [...unmarked];
  unmarked.clear();
  if (families.length > 0) throw new Error(`Mark as the member's in src/store/queryKeys.ts: ${families.join(', ')}`);
});
