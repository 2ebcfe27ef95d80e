/*
 * Runs the form components together in one working form, from typing through validation to the
 * values sent. The schema and the default values describe the same seven fields, and each input is
 * tied to its field by name through the form context. Pressing Send validates everything; if that
 * succeeds, the values are printed as JSON in the text with the test ID "sent", where a test can
 * read them.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { z } from 'zod';

import { getZipMask } from '@/components/forms/masks/getZipMask';
import { matchesMask } from '@/components/forms/masks/masks';
import { getStatesByCountry } from '@/components/forms/states';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { PhoneUtils } from '@/content/phoneNumbers/PhoneUtils';

import { State } from '../State';

/**
 * The list shows the full name while the form stores the abbreviation: { abbrev: 'CA', state:
 * 'California' } becomes { label: 'California', value: 'CA' }.
 */
const states = getStatesByCountry('US').map(({ abbrev, state }) => ({ label: state, value: abbrev }));

/**
 * An empty string is a valid z.string(), so min(1) is what makes name and state required. The ZIP
 * check uses the same US mask as the input, so what the input lets through and what the schema
 * accepts stay in step. The password has no message of its own and falls back to Zod's. Keys must
 * match the name props of the inputs.
 */
const guest = z.object({
  name: z.string().min(1, 'Please enter your name.'),
  state: z.string().min(1, 'Please choose a state.'),
  zip: z.string().refine((text) => matchesMask(text, getZipMask('US')), 'Please enter a ZIP code.'),
  phone: z.string().refine((text) => PhoneUtils.isPhoneValidForRegion(text), 'Please enter a phone number.'),
  password: z.string().min(8),
  terms: z.boolean(),
  verification: z.string(),
});
/**
 * Gives each field a defined value from the start, which keeps the inputs controlled. The value
 * textMessage equals the fieldValue of the first radio button, so that one begins selected.
 */
const empty = { name: '', state: '', zip: '', phone: '', password: '', terms: false, verification: 'textMessage' };

export function Forms() {
  // The resolver hands validation to the schema, so the inputs need no rules of their own.
  const form = useForm({ defaultValues: empty, resolver: zodResolver(guest) });
  const [sent, setSent] = useState('');
  // The callback given to handleSubmit runs only after validation has passed. With the defaults
  // untouched, the empty name already fails, so the field errors appear and the sent text stays as
  // it was.
  return (
    <FormProvider {...form}>
      <State name="A guest" style={styles.column}>
        <ZANDForm.Input accessibilityRequired label="Name" name="name" placeholder="Name" variant="form" />
        <ZANDForm.Dropdown label="State" name="state" options={states} />
        <ZANDForm.MaskedInput
          label="ZIP code"
          mask={getZipMask('US')}
          name="zip"
          placeholder="ZIP code"
          variant="form"
        />
        <ZANDForm.PhoneNumberInput label="Phone" name="phone" placeholder="Phone" variant="form" />
        <ZANDForm.Password label="Password" name="password" />
        <View style={styles.row}>
          <ZANDForm.Checkbox accessibilityLabel="I accept the terms" name="terms" />
          <ZANDForm.RadioButton accessibilityLabel="Text message" fieldValue="textMessage" name="verification" />
          <ZANDForm.RadioButton accessibilityLabel="Phone call" fieldValue="phoneCall" name="verification" />
        </View>
        <ZANDButton label="Send" onPress={form.handleSubmit((values) => setSent(JSON.stringify(values)))} />
        <ZANDText testID="sent">{sent}</ZANDText>
      </State>
    </FormProvider>
  );
}

const styles = StyleSheet.create({
  column: { gap: theme.spacing.md },
  row: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.base },
});
