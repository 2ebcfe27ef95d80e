import { EditableField } from './EditableField';
import { ReadOnlyDisplay } from './ReadOnlyDisplay';
import { TwoLineDisplay } from './TwoLineDisplay';
import type { ZANDTextInputProps } from './types';

export type { ZANDTextInputProps };

/** The app's text field: to type in, or to press where another screen makes the choice. */
export function ZANDTextInput(props: ZANDTextInputProps) {
  if (props.numberOfLines === 2) return <TwoLineDisplay {...props} />;
  return props.readOnly ? <ReadOnlyDisplay {...props} /> : <EditableField {...props} />;
}
