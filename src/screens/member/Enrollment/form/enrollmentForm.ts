import type { BusinessVerifyType } from './customerTypes';

/** How the new account is verified. */
export const MFA_METHODS = ['textMessage', 'phoneCall'] as const;
export type MfaMethod = (typeof MFA_METHODS)[number];

export interface EnrollmentFormValues {
  firstName: string;
  lastName: string;
  /** Two letters. */
  country: string;
  /** As the field shows it, with what stands between its letters and digits. */
  zipCode: string;
  /** "NA" in a country without any. */
  stateProvince: string;
  streetAddressLine1: string;
  streetAddressLine2: string;
  city: string;
  addStreetAddress: boolean;
  /** "home", "business" or "other". */
  addressType: string;
  email: string;
  /** As the country of `phoneCountryCode` writes it. */
  phoneNumber: string;
  phoneCountryCode: string;
  /** "Mobile", "Home" or "Work". */
  phoneType: string;
  password: string;
  confirmPassword: string;
  businessVerify: boolean;
  businessVerifyType?: BusinessVerifyType;
  mfaMethod: MfaMethod;
}

export const enrollmentFormDefaultValues: EnrollmentFormValues = {
  firstName: '',
  lastName: '',
  country: '',
  zipCode: '',
  stateProvince: '',
  streetAddressLine1: '',
  streetAddressLine2: '',
  city: '',
  addStreetAddress: false,
  addressType: '',
  email: '',
  phoneNumber: '',
  phoneCountryCode: 'US',
  phoneType: 'Mobile',
  password: '',
  confirmPassword: '',
  businessVerify: false,
  businessVerifyType: undefined,
  mfaMethod: MFA_METHODS[0],
};

/** The names of fields in reports, in the order in which the guest meets them. */
export const ENROLLMENT_FIELD_LABELS = {
  firstName: 'First Name',
  lastName: 'Last Name',
  country: 'Country',
  zipCode: 'Zip/Postal Code',
  stateProvince: 'State/Province',
  streetAddressLine1: 'Street Address Line 1',
  streetAddressLine2: 'Street Address Line 2',
  city: 'City',
  addressType: 'Address Type',
  email: 'Email',
  phoneNumber: 'Phone Number',
  phoneCountryCode: 'Phone Country Code',
  phoneType: 'Phone Type',
  password: 'Password',
  confirmPassword: 'Confirm Password',
  businessVerify: 'Traveling For Business',
  businessVerifyType: 'Business Verify Type',
  mfaMethod: 'Verify Account Type',
} as const satisfies Partial<Record<keyof EnrollmentFormValues, string>>;
