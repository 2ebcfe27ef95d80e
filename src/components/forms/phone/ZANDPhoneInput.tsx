import { StyleSheet } from 'react-native';

import { ZANDTextInput, type ZANDTextInputProps } from '../textInput/ZANDTextInput';
import { CountryButton } from './CountryButton';
import { formatNumber, formatTyped, readInternational } from './formatTyped';

export type ZANDPhoneInputProps = ZANDTextInputProps & {
  /** A key of the country table. The caller keeps it, as it keeps the number. */
  selectedCountryCode?: string;
  /** Called when a country is picked, and when a number is typed that names its own. */
  onCountryCodeChange?: (key: string) => void;
  /** Leaves the number as it is when the country changes, for callers that empty it themselves. */
  clearValueOnCountryChange?: boolean;
  /** Receives the number as its country writes it, after typing and after a change of country. */
  onChangeText?: (text: string) => void;
  disabledFlagChange?: boolean;
};

/** A phone number with the flag of its country, which opens the list of countries. */
export function ZANDPhoneInput({
  selectedCountryCode = 'US',
  onCountryCodeChange,
  clearValueOnCountryChange = false,
  disabledFlagChange = false,
  value,
  onChangeText,
  ...props
}: ZANDPhoneInputProps) {
  const changeCountry = (key: string) => {
    onCountryCodeChange?.(key);
    if (value && !clearValueOnCountryChange) onChangeText?.(formatNumber(value, key));
  };
  const type = (text: string) => {
    const typed = formatTyped(value ?? '', text, selectedCountryCode);
    const foreign = onCountryCodeChange && readInternational(typed);
    if (foreign) onCountryCodeChange(foreign.region);
    onChangeText?.(foreign ? foreign.national : typed);
  };
  return (
    <ZANDTextInput
      {...props}
      inputContainerStyle={styles.container}
      keyboardType="phone-pad"
      leftIcon={
        <CountryButton disabled={disabledFlagChange} onPick={changeCountry} selectedCountryCode={selectedCountryCode} />
      }
      onChangeText={type}
      value={value}
    />
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'flex-start' } });
