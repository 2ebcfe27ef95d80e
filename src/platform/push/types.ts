export interface PushMessage {
  id: string;
  title: string | null;
  body: string | null;
  /** What the sender has given along. */
  data: Record<string, unknown>;
  /** The whole message as the push service has delivered it. */
  payload: Record<string, unknown>;
}
