import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { aemLocaleKey } from '@/content/localeCodes';
import { useLocale } from '@/content/useLocale';
import { listenToSpeech, requestSpeechPermission } from '@/platform/speech/speech';
import { showPermissionAlert } from '@/screens/search/shared/destination/showPermissionAlert';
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

/** Browsers ask for the microphone only when they begin to listen. */
const refusals = ['not-allowed', 'service-not-allowed'];

export const getSpeechLocale = (language: string): string => speechLocales[aemLocaleKey(language)] ?? DEFAULT_LOCALE;

/** Listens for one sentence at a time, in the language of the app. */
export function useSpeechToText() {
  const language = useAppSelector(selectLanguage);
  const { t } = useLocale();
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

  const sayRefusal = () => showPermissionAlert(t, 'nativePermissions.microphone');

  const start = async (onResult: (text: string) => void) => {
    const own = begin();
    const isCurrent = () => own === current.current;
    try {
      const isAllowed = await requestSpeechPermission();
      if (!isCurrent()) return;
      if (!isAllowed) {
        sayRefusal();
        return;
      }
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
          if (refusals.includes(code)) sayRefusal();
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
