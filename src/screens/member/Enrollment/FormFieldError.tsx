import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FieldError } from '@/components/forms/FieldError';

interface FormFieldErrorProps {
  error?: { message?: unknown };
  style?: StyleProp<ViewStyle>;
}

/** The message of fields that leave it to their section. */
export const FormFieldError = ({ error, style }: FormFieldErrorProps) =>
  typeof error?.message === 'string' && error.message !== '' ? (
    <View style={style}>
      <FieldError>{error.message}</FieldError>
    </View>
  ) : null;
