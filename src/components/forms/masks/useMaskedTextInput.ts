import { useState } from 'react';

import { applyMask, type Mask, unmaskText } from './masks';

interface MaskedTextOptions {
  initialText?: string;
  mask?: Mask;
  /** The owner's own text, which the shown one then follows. */
  value?: string;
  onText?: (unmasked: string, masked: string) => void;
}

/** A masked text that is kept outside a form. */
export function useMaskedTextInput({ initialText = '', mask, value, onText }: MaskedTextOptions) {
  const [shown, setShown] = useState(initialText);
  const maskKey = [mask].flat().join('\n');
  const [followedMask, setFollowedMask] = useState(maskKey);

  if (value !== undefined && (maskKey !== followedMask || shown !== value)) {
    const followed = applyMask(value, mask);
    if (maskKey !== followedMask) setFollowedMask(maskKey);
    if (followed !== shown) setShown(followed);
  }

  const onTextChange = (text: string) => {
    const masked = applyMask(text, mask);
    setShown(masked);
    onText?.(unmaskText(text), masked);
  };

  return { onTextChange, value: shown, setValue: setShown };
}
