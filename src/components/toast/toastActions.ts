const actions = new Map<string, () => void>();

/** Keeps what a press on the toast with this `actionId` does: the store can't hold functions. */
export function registerToastAction(id: string, action: () => void) {
  actions.set(id, action);
}

/** Runs the action once: a second press on a card that is leaving finds nothing. */
export function invokeToastAction(id: string) {
  const action = actions.get(id);
  actions.delete(id);
  action?.();
}

export function clearToastAction(id: string) {
  actions.delete(id);
}
