/*
 * Asks with a checkbox whether the guest travels on business and, while it is ticked, fades in a
 * dropdown for the type of customer. Both controls write to the enrollment form from context under
 * their field names, so nothing is handed back to the parent. Unticking also removes the type from
 * the form, so a later tick starts without a choice.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { FieldBlock } from '@/components/forms/FieldBlock';
import { ZANDForm } from '@/components/forms/ZANDForm';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { getFieldProps } from '../../shared/getFieldProps';
import { EnrollmentIds } from '../EnrollmentIds';
import { createBusinessVerifyOptions } from '../form/customerTypes';
import type { EnrollmentFormValues } from '../form/enrollmentForm';
import { questionSection, QuestionRow } from '../QuestionRow';

/** Whether the guest travels on business, and then for whom they book. */
export function BusinessVerify({ disabled = false }: { disabled?: boolean }) {
  const { t } = useLocale();
  // Called without options, unregister deletes the field's value and error along with its
  // registration. After a guest has chosen a type and unticks the box,
  // getValues('businessVerifyType') is undefined.
  const { control, unregister } = useFormContext<EnrollmentFormValues>();
  // The subscription makes this section render again on a tick, which is what brings the dropdown
  // in and takes it away.
  const isOnBusiness = useWatch({ control, name: 'businessVerify' });
  // Serves as the visible question and as the checkbox's label, so a screen reader that lands on
  // the box reads the question too.
  const text = t('enrollment.businessVerify');
  return (
    <View style={questionSection}>
      <QuestionRow text={text}>
        <ZANDForm.Checkbox
          accessibilityLabel={text}
          disabled={disabled}
          name="businessVerify"
          onValueChange={(isChecked) => {
            // Takes the type out of the form's starting values too, where a change of the country has put it.
            if (!isChecked) unregister('businessVerifyType');
          }}
          testID={EnrollmentIds.businessVerifyCheckboxContainer}
          whiteBackground={!disabled}
        />
      </QuestionRow>
      {isOnBusiness && (
        <Animated.View entering={FadeIn}>
          <FieldBlock>
            <ZANDForm.Dropdown
              {...getFieldProps('businessVerifyType', t('enrollment.businessVerifyPlaceholder'))}
              chevronColor={theme.color.foreground.brand.primary}
              floatingLabel
              options={createBusinessVerifyOptions(t)}
              readOnly={disabled}
              testID={EnrollmentIds.businessVerifyCustomerTypeContainer}
            />
          </FieldBlock>
        </Animated.View>
      )}
    </View>
  );
}
