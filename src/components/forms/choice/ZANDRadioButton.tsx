import { Pressable, type GestureResponderEvent } from 'react-native';

import { RadioUnselected } from '@/components/icons/drawings/RadioUnselected';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { spacebarPress } from '@/platform/spacebar/spacebarPress';

import { getBrowserStates } from '../browserStates';

export interface ZANDRadioButtonProps {
  selected?: boolean;
  /** Asks the caller to select it, also when it is selected already. */
  setSelected?: (event: GestureResponderEvent) => void;
  accessibilityLabel?: string;
  disabled?: boolean;
  testID?: string;
}

export function ZANDRadioButton({ selected, setSelected, accessibilityLabel, disabled, testID }: ZANDRadioButtonProps) {
  const { t } = useLocale();
  const value = selected ? 'ariaValueSelected' : 'ariaValueUnselected';
  return (
    <Pressable
      accessibilityHint={t('book.specialRates.ariaHintText')}
      accessibilityLabel={t('components.zandRadioButton.accessibilityLabel', { label: accessibilityLabel })}
      accessibilityRole="radio"
      accessibilityState={{ selected }}
      accessibilityValue={{ text: t(`book.specialRates.${value}`) }}
      disabled={disabled}
      hitSlop={theme.spacing.md}
      onPress={setSelected}
      testID={testID}
      {...spacebarPress}
      {...getBrowserStates({ checked: Boolean(selected) })}
    >
      {selected ? <ZANDIcons icon="radioSelected" /> : <RadioUnselected disabled={disabled} />}
    </Pressable>
  );
}
