/** Fields that say something only together: parts of two addresses are no address. */
const wholes: readonly (readonly string[])[] = [
  ['addressType', 'addressLine1', 'addressLine2', 'city', 'country', 'state', 'zipCode'],
  ['address', 'city', 'country', 'stateProvince', 'zipCode'],
  ['birthdayMonth', 'birthdayDay', 'birthdayYear'],
  ['phoneNumber', 'phoneCountryCode'],
  ['phone', 'phoneCountryCode'],
];

/** What the profile has brought anew, with what the member has typed since it filled the form last. */
export function keepTyped<Form extends object>(typed: Form, filled: Form, fresh: Form): Form {
  const isTyped = (name: string) => typed[name as keyof Form] !== filled[name as keyof Form];
  const isKept = (name: string) => isTyped(name) || wholes.some((whole) => whole.includes(name) && whole.some(isTyped));
  return { ...fresh, ...Object.fromEntries(Object.entries(typed).filter(([name]) => isKept(name))) };
}
