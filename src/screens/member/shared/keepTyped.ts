/** What a form about the member holds at least. */
interface MemberForm {
  country: string;
  state: string;
  phoneNumber: string;
  phoneCountryCode: string;
}

/** What the profile has brought anew, with what the member has typed since it filled the form last. */
export function keepTyped<Form extends MemberForm>(typed: Form, filled: Form, fresh: Form): Form {
  const isTyped = (name: keyof Form) => typed[name] !== filled[name];
  const names = Object.keys(fresh) as (keyof Form)[];
  const kept = { ...fresh, ...Object.fromEntries(names.filter(isTyped).map((name) => [name, typed[name]])) };
  // A state says nothing in another country, nor does a number.
  if (fresh.country !== filled.country) kept.state = fresh.state;
  if (isTyped('phoneNumber') || isTyped('phoneCountryCode')) {
    kept.phoneNumber = typed.phoneNumber;
    kept.phoneCountryCode = typed.phoneCountryCode;
  }
  return kept;
}
