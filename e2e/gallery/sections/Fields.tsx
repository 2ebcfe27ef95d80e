/*
 * Shows text and phone inputs in their possible looks. Six inputs are repeated for each of the six
 * UI states, which makes 36, followed by a block with icons, a prefix and several lines, and a
 * block of phone numbers. Filled inputs mostly get a fixed value and a handler that drops the
 * typing, so they keep their look. The first phone input is the live one: its number and country
 * are held in state and fed back to it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { InputUIState } from '@/components/forms/fieldLooks';
import { ZANDPhoneInput } from '@/components/forms/phone/ZANDPhoneInput';
import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';

import { State } from '../State';

/**
 * Each entry is the uiState passed down as well as the name and React key of its block, so entries
 * must not repeat. The type rejects an unknown state but does not notice one that is left out of
 * the list.
 */
const uiStates: InputUIState[] = ['Default', 'Active', 'Completed', 'Error', 'Disabled', 'Locked'];
/**
 * Goes with a fixed value: the input is controlled, and since the change is not stored, the value
 * prop stays as written.
 */
const ignore = () => undefined;

export function Fields() {
  // Number and country are separate states because the input reports them through separate
  // callbacks. Both go back in as props, so the input shows a change only after the setter has
  // caused a render.
  const [phone, setPhone] = useState('(213) 555-0100');
  const [country, setCountry] = useState('US');
  // An error message is passed just for the Error state; the other five get undefined. Empty and
  // filled inputs stand in pairs, so the label can be compared with and without a value, and the
  // long German label shows what happens when it does not fit on a line. The inputs with onPress
  // act as buttons that open something, here with nothing behind them.
  return (
    <>
      {uiStates.map((uiState) => (
        <State key={uiState} name={uiState} style={styles.column}>
          <ZANDTextInput label="First name" placeholder="Your first name" uiState={uiState} />
          <ZANDTextInput label="First name" onChangeText={ignore} uiState={uiState} value="Ada" />
          <ZANDTextInput
            errorMessage={uiState === 'Error' ? 'Please enter your first name.' : undefined}
            label="Vorname wie im Reisepass oder Personalausweis"
            placeholder="First name"
            uiState={uiState}
            variant="form"
          />
          <ZANDTextInput
            errorMessage={uiState === 'Error' ? 'Please enter your first name as your passport has it.' : undefined}
            label="Vorname wie im Reisepass oder Personalausweis"
            onChangeText={ignore}
            uiState={uiState}
            value="Ada"
            variant="form"
          />
          <ZANDTextInput label="When" onPress={ignore} readOnly uiState={uiState} value="May 4 – May 6" />
          <ZANDTextInput
            label="Who"
            leftIcon={<ZANDIcons icon="account" />}
            numberOfLines={2}
            onPress={ignore}
            uiState={uiState}
            value="2 adults, 1 child, 1 room with a connecting door to the next one"
          />
        </State>
      ))}
      <State name="Icons, prefix, many lines" style={styles.column}>
        <ZANDTextInput
          label="Search"
          leftIcon={<ZANDIcons icon="search" />}
          placeholder="City or hotel"
          rightIcon={<ZANDIcons icon="closeAlt" />}
        />
        <ZANDTextInput label="Budget" onChangeText={ignore} prefix="$" value="250" />
        <ZANDTextInput hasOutline={false} label="Without an outline" placeholder="Type here" />
        <ZANDTextInput label="Wishes" multiline onChangeText={ignore} value={'A quiet room.\nAn extra pillow.'} />
      </State>
      <State name="Phone number" style={styles.column}>
        <ZANDPhoneInput
          label="Mobile phone"
          onChangeText={setPhone}
          onCountryCodeChange={setCountry}
          placeholder="Mobile phone"
          selectedCountryCode={country}
          value={phone}
          variant="form"
        />
        <View>
          <ZANDPhoneInput label="Mobile phone" placeholder="Mobile phone" selectedCountryCode="DE" variant="form" />
        </View>
        <ZANDPhoneInput
          errorMessage="Please enter a phone number of the country that you chose."
          label="Mobile phone"
          onChangeText={ignore}
          selectedCountryCode="GB"
          uiState="Error"
          value="20"
          variant="form"
        />
        <ZANDPhoneInput disabledFlagChange label="Work phone" placeholder="Work phone" />
      </State>
    </>
  );
}

/**
 * One gap for all blocks, so that the distance between inputs does not depend on the state shown.
 */
const styles = StyleSheet.create({ column: { gap: theme.spacing.md } });
