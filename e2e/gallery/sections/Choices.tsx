/*
 * Shows dropdowns, checkboxes, radio buttons and switches in their states. The first two
 * dropdowns, the radio buttons and the first switch keep what is chosen in local state and can be
 * tried out; the others are given fixed values. Tests reach the two working dropdowns by the test
 * ids `kind` and `country`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ZANDCheckbox } from '@/components/forms/choice/ZANDCheckbox';
import { ZANDRadioButton } from '@/components/forms/choice/ZANDRadioButton';
import { ZANDDropdown } from '@/components/forms/dropdown/ZANDDropdown';
import type { InputUIState } from '@/components/forms/fieldLooks';
import { COUNTRIES } from '@/components/forms/phone/countries';
import { theme } from '@/components/theme/theme';
import { ZANDSwitch } from '@/components/ZANDSwitch/ZANDSwitch';

import { State } from '../State';

const uiStates: InputUIState[] = ['Default', 'Active', 'Completed', 'Error', 'Disabled', 'Locked'];
/**
 * Label and value are the same here, so the state holds the text that is shown. The long German
 * label tries out how a narrow field copes.
 */
const options = ['Home', 'Work', 'Geschäftliche Rechnungsanschrift'].map((label) => ({ label, value: label }));
/**
 * The name is shown and searched, while the abbreviation is what gets stored.
 */
const countries = COUNTRIES.map(({ abbrev, country }) => ({ label: country, value: abbrev }));

export function Choices() {
  // Undefined means that nothing is chosen yet, so even the first option is a real change.
  const [kind, setKind] = useState<string>();
  const [country, setCountry] = useState<string>();
  const [isOn, setIsOn] = useState(true);
  // Holds the name of the chosen radio button. Each compares it with its own name, so choosing
  // "call" clears "text" without further code.
  const [choice, setChoice] = useState('text');
  // Every state is drawn twice, empty and with the long third option, which makes twelve
  // dropdowns; only the empty one in `Error` has a message. The checkboxes come as four kinds,
  // each unselected and selected, and their keys join kind and selection to stay unique among the
  // eight.
  return (
    <>
      <State name="Dropdowns" style={styles.column}>
        <ZANDDropdown label="Address type" onValueChange={setKind} options={options} testID="kind" value={kind} />
        <ZANDDropdown
          floatingLabel
          label="Country"
          onValueChange={setCountry}
          options={countries}
          placeholder="Country"
          searchable
          testID="country"
          value={country}
        />
        <ZANDDropdown label="Only to be read" options={options} readOnly value="Work" />
      </State>
      {uiStates.map((uiState) => (
        <State key={uiState} name={uiState} style={styles.column}>
          <ZANDDropdown
            errorMessage={uiState === 'Error' ? 'Please choose what kind of address this is.' : undefined}
            label="Address type"
            options={options}
            uiState={uiState}
          />
          <ZANDDropdown label="Address type" options={options} uiState={uiState} value={options[2]?.value} />
        </State>
      ))}
      <State name="Checkboxes" style={styles.row}>
        {[false, true].map((selected) => [
          <ZANDCheckbox accessibilityLabel="Plain" key={`${selected}`} selected={selected} />,
          <ZANDCheckbox accessibilityLabel="White" key={`white ${selected}`} selected={selected} whiteBackground />,
          <ZANDCheckbox accessibilityLabel="Wrong" errorState key={`wrong ${selected}`} selected={selected} />,
          <ZANDCheckbox accessibilityLabel="Disabled" disabled key={`disabled ${selected}`} selected={selected} />,
        ])}
      </State>
      <State name="Radio buttons" style={styles.row}>
        {['text', 'call'].map((name) => (
          <ZANDRadioButton
            accessibilityLabel={name}
            key={name}
            selected={choice === name}
            setSelected={() => setChoice(name)}
          />
        ))}
        <ZANDRadioButton accessibilityLabel="Disabled" disabled />
      </State>
      <State name="Switches" style={styles.row}>
        <ZANDSwitch accessibilityLabel="Flexible dates" onValueChange={setIsOn} value={isOn} />
        <ZANDSwitch accessibilityLabel="Use points" value={false} />
        <ZANDSwitch accessibilityLabel="Disabled" disabled value />
      </State>
    </>
  );
}

/**
 * `row` wraps, so the eight checkboxes fit on a narrow screen as well.
 */
const styles = StyleSheet.create({
  column: { gap: theme.spacing.md },
  row: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing.base },
});
