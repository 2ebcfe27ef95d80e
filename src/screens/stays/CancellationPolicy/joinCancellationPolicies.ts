import { removeEditingCharacters } from '@/components/richText/plainText';
import type { RetrieveReservationResponse } from '@/services/reservations/types';

/** Each policy of a stay's rooms once, as a paragraph of its own. */
export function joinCancellationPolicies({ retrieve }: Partial<RetrieveReservationResponse> = {}): string {
  const rooms = [...(retrieve?.rooms ?? []), ...(retrieve?.discreteRooms ?? []).map(({ room }) => room)];
  const policies = rooms.map((room) => room?.cancelPolicyDesc?.trim()).filter(Boolean);
  return [...new Set(policies)].map((policy) => removeEditingCharacters(policy ?? '')).join('\n\n');
}
