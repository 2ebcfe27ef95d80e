import { useEffect, useEffectEvent, useRef, useState } from 'react';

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
  /** Replaced by every start and stop: the recogniser may still tell of an earlier sentence. */
  const current = useRef<{ end?: () => void }>({});

  const begin = () => {
    current.current.end?.();
    current.current = {};
    return current.current;
  };
  const stop = () => {
    begin();
    setIsListening(false);
  };
  const endWithScreen = useEffectEvent(begin);
  useEffect(() => () => void endWithScreen(), []);

  const start = async (onResult: (text: string) => void) => {
    const own = begin();
    const isCurrent = () => own === current.current;
    try {
      const isAllowed = await requestSpeechPermission();
      if (!isAllowed) return;
      if (!isCurrent()) return;
      setIsListening(true);
      own.end = listenToSpeech(getSpeechLocale(language), {
        onText: (text, isFinal) => {
          if (!isFinal || !text || !isCurrent()) return;
          stop();
          onResult(text);
        },
        onError: (code) => {
          if (!isCurrent()) return;
          console.error('Voice handleError:', code);
          stop();
        },
        onEnd: () => isCurrent() && stop(),
      });
    } catch (failure) {
      console.warn('Error starting voice:', failure);
      stop();
    }
  };
  return { start, stop, isListening };
}
