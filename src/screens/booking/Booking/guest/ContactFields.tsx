import { ZANDForm } from '@/components/forms/ZANDForm';
import { useLocale } from '@/content/useLocale';
import { BookingIds } from '@/screens/booking/shared/BookingIds';
import type { GuestForm } from '@/store/types/guest';

import { FieldPair } from '@/components/forms/FieldBlock';

type LeaveField = (field: keyof GuestForm) => void;

/** What the fields of the guest forms have in common. */
export function useFieldProps(leaveField: LeaveField) {
  const { t } = useLocale();
  return (name: keyof GuestForm) => {
    const label = t(`book.booking.${name}Placeholder`);
    return {
      name,
      label,
      placeholder: label,
      accessibilityLabel: label,
      accessibilityRequired: true,
      hasOutline: false,
      onBlur: () => leaveField(name),
    };
  };
}

/** Side by side, both are as high as the one with the longer message. */
const name = { autoCapitalize: 'words', autoCorrect: false, containerStyle: { flexGrow: 1 }, variant: 'form' } as const;

export function NameFields({ leaveField, focusOnMount }: { leaveField: LeaveField; focusOnMount?: boolean }) {
  const getProps = useFieldProps(leaveField);
  return (
    <FieldPair>
      <ZANDForm.Input
        {...getProps('firstName')}
        {...name}
        autoFocus={focusOnMount}
        testID={BookingIds.firstNameTextField}
      />
      <ZANDForm.Input {...getProps('lastName')} {...name} testID={BookingIds.lastNameTextField} />
    </FieldPair>
  );
}

interface PhoneFieldProps {
  leaveField: LeaveField;
  phoneCountryCode: string;
  onCountryChange: (code: string) => void;
}

export function PhoneField({ leaveField, phoneCountryCode, onCountryChange }: PhoneFieldProps) {
  return (
    <ZANDForm.PhoneNumberInput
      {...useFieldProps(leaveField)('phone')}
      onCountryCodeChange={onCountryChange}
      returnKeyType="done"
      selectedCountryCode={phoneCountryCode}
      testID={BookingIds.phoneTextField}
      variant="form"
    />
  );
}
