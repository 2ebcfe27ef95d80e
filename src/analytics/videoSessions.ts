const LIMIT = 20;

/** The milestones that each film has reached in this run of the app, earliest film first. */
const sessions = new Map<string, Set<number>>();

export function getReachedMilestones(sessionKey: string): Set<number> {
  const known = sessions.get(sessionKey);
  if (known) return known;
  const reached = new Set<number>();
  sessions.set(sessionKey, reached);
  const [earliest] = sessions.keys();
  if (sessions.size > LIMIT && earliest !== undefined) sessions.delete(earliest);
  return reached;
}
