import { useFormContext, useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';

import type { EnrollmentFormValues } from '../form/enrollmentForm';
import { questionSection, QuestionRow } from '../QuestionRow';
import { StreetFields } from './StreetFields';

const streetFields = ['addressType', 'streetAddressLine1', 'streetAddressLine2', 'city', 'stateProvince'] as const;

/** A street address, for guests who want to give one. */
export function AddStreet({ editable = true }: { editable?: boolean }) {
  const { t } = useLocale();
  const { control, setValue, trigger } = useFormContext<EnrollmentFormValues>();
  const hasStreet = useWatch({ control, name: 'addStreetAddress' });
  const text = t('enrollment.addStreet');

  const forgetStreet = () => {
    for (const field of streetFields) setValue(field, '');
    // What the street lacked no longer counts. Where the city belongs to the guest's details, it is missing now.
    void trigger([...streetFields]);
  };
  return (
    <View style={questionSection}>
      <QuestionRow text={text}>
        <ZANDForm.Checkbox
          accessibilityLabel={text}
          disabled={!editable}
          name="addStreetAddress"
          onValueChange={(isChecked) => {
            if (!isChecked) forgetStreet();
          }}
          whiteBackground={editable}
        />
      </QuestionRow>
      {hasStreet && <StreetFields editable={editable} />}
    </View>
  );
}
