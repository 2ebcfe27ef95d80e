type Handler = (url: string) => void;

let subscriber: Handler | undefined;
let buffered: string | undefined;

/** Hands on the link of a pressed notification. While nobody listens the latest one waits. */
export function emitPushDeepLink(url: string): void {
  if (subscriber) subscriber(url);
  else buffered = url;
}

/** There is one listener at a time. Gives what ends the listening. */
export function subscribeToPushDeepLinks(handler: Handler): () => void {
  subscriber = handler;
  const waiting = buffered;
  buffered = undefined;
  if (waiting !== undefined) handler(waiting);
  return () => {
    if (subscriber === handler) subscriber = undefined;
  };
}
