import { ExpoSpeechRecognitionModule } from 'expo-speech-recognition';
import type { ExpoSpeechRecognitionModuleType } from 'expo-speech-recognition/build/ExpoSpeechRecognitionModule.types';

export interface SpeechListener {
  onText(text: string, isFinal: boolean): void;
  onError(code: string): void;
  onEnd(): void;
}

// The package's types for browsers name the class where they mean its one instance; those for phones are right.
// oxlint-disable-next-line typescript/no-unnecessary-type-assertion
const recognizer = ExpoSpeechRecognitionModule as unknown as ExpoSpeechRecognitionModuleType;

/** False in browsers that can't listen. */
export const canRecognizeSpeech = (): boolean => recognizer.isRecognitionAvailable();

export const requestSpeechPermission = async (): Promise<boolean> =>
  (await recognizer.requestPermissionsAsync()).granted;

/** Listens until the guest is silent; gives the function that breaks it off. */
export function listenToSpeech(language: string, listener: SpeechListener): () => void {
  const subscriptions = [
    recognizer.addListener('result', ({ results, isFinal }) => listener.onText(results[0]?.transcript ?? '', isFinal)),
    recognizer.addListener('error', ({ error }) => listener.onError(error)),
    recognizer.addListener('end', () => {
      for (const subscription of subscriptions) subscription.remove();
      listener.onEnd();
    }),
  ];
  recognizer.start({ lang: language, interimResults: true, continuous: false });
  return () => recognizer.abort();
}
