import { NativeDropdown } from './NativeDropdown';
import { SearchableDropdown } from './SearchableDropdown';
import type { ZANDDropdownProps } from './types';

export type { DropdownOption, ZANDDropdownProps } from './types';
export { ZANDDropdownIds } from './ZANDDropdownIds';

/** One choice out of a list: the system's own, or a sheet with a filter for long ones. */
export function ZANDDropdown(props: ZANDDropdownProps) {
  return props.searchable ? <SearchableDropdown {...props} /> : <NativeDropdown {...props} />;
}
