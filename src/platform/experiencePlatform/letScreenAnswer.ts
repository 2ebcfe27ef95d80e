const ANSWER_MS = 50;

/** Sending an event takes as long as drawing a row of a list: what the guest has pressed comes first. */
export const letScreenAnswer = () => new Promise<void>((resolve) => setTimeout(resolve, ANSWER_MS));
