import { Checkbox } from './fields/Checkbox';
import { Dropdown } from './fields/Dropdown';
import { Input } from './fields/Input';
import { MaskedInput } from './fields/MaskedInput';
import { Password } from './fields/Password';
import { PhoneNumberInput } from './fields/PhoneNumberInput';
import { RadioButton } from './fields/RadioButton';

export { difference } from './difference';

/** Fields that edit the value they name in the form around them. The form is the screen's: its values, rules and errors. */
export const ZANDForm = { Input, Password, MaskedInput, Dropdown, PhoneNumberInput, Checkbox, RadioButton };
