export interface PushMessage {
  id: string;
  title: string;
  body: string;
  data: Record<string, unknown>;
}
