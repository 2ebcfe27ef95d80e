/*
 * Joins a label and a counter for one part of the party. The key in counted picks the label's
 * text, the limits and the three test ids, so a new key in counterLimits needs a translation and
 * ids named after it. The limits are spread first, so they can't replace the name, the value or
 * the handler.
 */
import { View } from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { counterLimits } from '@/booking/criteria/counterLimits';
import { PartyCompositionIds } from '../PartyCompositionIds';
import { rowStyles } from '../styles';
import { NumericCounter } from './NumericCounter';

interface CounterRowProps {
  counted: keyof typeof counterLimits;
  value: number;
  onChange: (value: number) => void;
}

export function CounterRow({ counted, value, onChange }: CounterRowProps) {
  const { t } = useLocale();
  const label = t(`book.party.${counted}Label`);
  return (
    <View style={rowStyles.row}>
      <ZANDText style={rowStyles.label} testID={PartyCompositionIds[`${counted}HintText`]}>
        {label}
      </ZANDText>
      <NumericCounter
        {...counterLimits[counted]}
        decrementTestId={PartyCompositionIds[`${counted}DecrementButton`]}
        incrementTestId={PartyCompositionIds[`${counted}IncrementButton`]}
        name={label}
        onValueChange={onChange}
        value={value}
      />
    </View>
  );
}
