export interface AdditionalGuest {
  firstName: string;
  lastName: string;
}

/** What the guest form asks for. */
export interface GuestForm {
  firstName: string;
  lastName: string;
  address: string;
  city: string;
  stateProvince: string;
  country: string;
  zipCode: string;
  email: string;
  phone: string;
  /** The country of the telephone number, as in "US". */
  phoneCountryCode: string;
}

/** The guest form as far as it is filled in, with the choices made beside it. */
export interface GuestInformation extends Partial<GuestForm> {
  termsOfUse?: boolean;
  subscribeMarketing?: boolean;
  subscribeThirdParty?: boolean;
  smsCommunications?: boolean;
  specialRequests?: string;
  /** Consent to the automatic renewal of the subscription that comes with the rate. */
  corviaAutoRenewalConsent?: boolean;
}

export interface PaymentMethodDisplay {
  paymentMethodType: 'creditCard' | 'zandoroDirect';
  ccToken?: string;
  lastDigits?: string;
  cardTypeAsset?: string;
  directBillAccountNumber?: string;
  poNumber?: string;
}
