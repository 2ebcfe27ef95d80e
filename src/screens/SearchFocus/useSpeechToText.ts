import { useEffect, useRef, useState } from 'react';

import { aemLocaleKey } from '@/content/localeCodes';
import { listenToSpeech, requestSpeechPermission } from '@/platform/speech/speech';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

const DEFAULT_LOCALE = 'en-US';

/** The device's recogniser has names of its own for the languages of the app. */
const speechLocales: Readonly<Record<string, string>> = {
  'en-us': DEFAULT_LOCALE,
  'es-xl': 'es-ES',
  'es-la': 'es-ES',
  'de-de': 'de-DE',
  'tr-tr': 'tr-TR',
  'en-ca': 'en-CA',
  'fr-ca': 'fr-CA',
  'zh-cn': 'zh-CN',
};

export const getSpeechLocale = (language: string): string => speechLocales[aemLocaleKey(language)] ?? DEFAULT_LOCALE;

/** Listens for one sentence at a time, in the language of the app. */
export function useSpeechToText() {
  const language = useAppSelector(selectLanguage);
  const [isListening, setIsListening] = useState(false);
  /** Changes with every start and stop, so that whatever an earlier one still brings is passed over. */
  const attempt = useRef(0);
  const endListening = useRef<() => void>(undefined);

  const endAttempt = () => {
    attempt.current += 1;
    endListening.current?.();
    endListening.current = undefined;
  };
  const stop = () => {
    endAttempt();
    setIsListening(false);
  };
  useEffect(
    () => () => {
      attempt.current += 1;
      endListening.current?.();
    },
    [],
  );

  const listen = (onResult: (text: string) => void) => {
    setIsListening(true);
    endListening.current = listenToSpeech(getSpeechLocale(language), {
      onText: (text, isFinal) => {
        if (!isFinal || !text) return;
        stop();
        onResult(text);
      },
      onError: (code) => {
        console.error('Voice handleError:', code);
        stop();
      },
      onEnd: stop,
    });
  };

  const start = async (onResult: (text: string) => void) => {
    endAttempt();
    const own = attempt.current;
    try {
      const isAllowed = await requestSpeechPermission();
      if (isAllowed && own === attempt.current) listen(onResult);
    } catch (failure) {
      console.warn('Error starting voice:', failure);
      stop();
    }
  };
  return { start, stop, isListening };
}
