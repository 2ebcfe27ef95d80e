import { useState } from 'react';

import { useGetLegalCopy } from '@/content/legal/useGetLegalCopy';
import type { LegalCopyItem } from '@/content/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

const ENROLLMENT_CONSENT_TAG = 'zandoro:mobile/legal/enrollment-consent';

/** A text that editors change while the guest reads it hasn't been agreed to. */
const describe = ({ id, name, description }: LegalCopyItem): string =>
  JSON.stringify([id?.html, name?.html, description?.html]);

/** Editors may forget the id: a text's place in the list then tells it from the others. */
const identify = (policy: LegalCopyItem, place: number): LegalCopyItem =>
  policy.id?.html ? policy : { ...policy, id: { html: String(place) } };

/** What guests of the country agree to when they join. */
export function useConsents(country: string) {
  const language = useAppSelector(selectLanguage);
  const { data: published, ...loading } = useGetLegalCopy({ tag: ENROLLMENT_CONSENT_TAG, language, country });
  const data = published.map(identify);
  // Editors may tick a box beforehand: this holds those that the guest has turned, and only for this country.
  const [turned, setTurned] = useState<{ country: string; texts: readonly string[] }>({ country, texts: [] });
  if (turned.country !== country) setTurned({ country, texts: [] });
  const { texts } = turned;
  const policies = data.map((policy) => ({
    ...policy,
    checkboxStatus: (policy.checkboxStatus === true) !== texts.includes(describe(policy)),
  }));

  const toggle = (id: string) => {
    const pressed = data.filter((policy) => policy.id?.html === id).map(describe);
    const others = texts.filter((text) => !pressed.includes(text));
    setTurned({ country, texts: [...others, ...pressed.filter((text) => !texts.includes(text))] });
  };
  return { ...loading, policies, toggle };
}
