/**
 * Receives a listening session's texts, interim or final, its errors and end.
 */
export interface SpeechListener {
  onText(text: string, isFinal: boolean): void;
  onError(code: string): void;
  onEnd(): void;
}
