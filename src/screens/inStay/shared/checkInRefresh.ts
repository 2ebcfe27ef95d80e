const listeners = new Set<() => void>();

/** Calls the listener whenever check-in has moved on in the vendor's view. Returns what ends that. */
export function onCheckInRefresh(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const emitCheckInRefresh = () => listeners.forEach((listener) => listener());
