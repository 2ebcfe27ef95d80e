import { type RootState, store } from '@/store/store';

export const selectMemberNumber = ({ auth }: Pick<RootState, 'auth'>): string | undefined =>
  auth.user?.membership_number || undefined;

/** Who is signed in at this moment. Whoever has waited for something asks again. */
export const getMemberNumber = (): string | undefined => selectMemberNumber(store.getState());
