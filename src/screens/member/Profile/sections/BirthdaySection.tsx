import { useState } from 'react';
import { useFormContext, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { FieldBlock } from '@/components/forms/FieldBlock';
import { FieldError } from '@/components/forms/FieldError';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { allowNone } from '../../shared/allowNone';
import { FormSection } from '../../shared/FormSection';
import { getFieldProps } from '../../shared/getFieldProps';
import type { ProfileFormValues } from '../form/profileForm';
import { countDays, listNumbers, MONTHS } from './birthdayOptions';

const part = { containerStyle: { gap: theme.spacing.xs, paddingHorizontal: theme.spacing.sm } };

/** A day that the chosen month lacks isn't offered: one that was chosen before goes, and is asked for again. */
export function BirthdaySection() {
  const { t } = useLocale();
  const { control } = useFormContext<ProfileFormValues>();
  const [month, year] = useWatch({ control, name: ['birthdayMonth', 'birthdayYear'] });
  const [thisYear] = useState(() => new Date().getFullYear());
  const { defaultValues: stored, errors } = useFormState({ control });
  const { birthdayMonth, birthdayDay, birthdayYear } = errors;
  const months = MONTHS.map((name, index) => ({ label: t(`profile.months.${name}`), value: String(index + 1) }));
  const problem = (birthdayMonth ?? birthdayDay ?? birthdayYear)?.message;
  const getProps = (name: keyof ProfileFormValues, label: string) => ({
    ...getFieldProps(name, t(`profile.${label}`)),
    ...part,
    label: undefined,
    suppressErrorMessage: true,
  });
  return (
    <FormSection title={t('profile.birthday')}>
      <FieldBlock>
        <View style={styles.row}>
          <View style={styles.month}>
            <ZANDForm.Dropdown
              {...getProps('birthdayMonth', 'month')}
              options={allowNone(months, stored?.birthdayMonth)}
            />
          </View>
          <View style={styles.number}>
            <ZANDForm.Dropdown
              {...getProps('birthdayDay', 'day')}
              options={allowNone(listNumbers(1, countDays(month, year)), stored?.birthdayDay)}
            />
          </View>
          <View style={styles.number}>
            <ZANDForm.Dropdown
              {...getProps('birthdayYear', 'year')}
              options={allowNone(listNumbers(thisYear - 1, 1900), stored?.birthdayYear)}
            />
          </View>
        </View>
      </FieldBlock>
      {problem !== undefined && <FieldError>{problem}</FieldError>}
    </FormSection>
  );
}

const rule = { borderColor: theme.color.border.default.subtle, borderLeftWidth: StyleSheet.hairlineWidth };

// "September" wants more room than a number: equal parts would cut it off on narrow phones.
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  month: { flex: 3, minWidth: 0 },
  number: { ...rule, flex: 2, minWidth: 0 },
});
