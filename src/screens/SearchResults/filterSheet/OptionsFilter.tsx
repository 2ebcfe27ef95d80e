import type { FilterOption } from '@/content/types';

import type { FilterValue } from '../filters/useFilterValue';
import { CheckboxFilter } from './CheckboxFilter';
import { countOptions, toggle } from './countOptions';

interface OptionsFilterProps {
  title: string;
  options: readonly FilterOption[];
  /** The option codes that the hotels have, one entry for each hotel that has it. */
  found: readonly string[];
  filter: FilterValue<ReadonlySet<string>>;
}

/** Options from the search's content. Without any that a hotel has, there is nothing to choose. */
export function OptionsFilter({ title, options, found, filter }: OptionsFilterProps) {
  const items = countOptions(options, found);
  if (items.every(({ disabled }) => disabled)) return null;
  return (
    <CheckboxFilter
      items={items}
      selected={filter.pending}
      selectItem={(value) => filter.setPending(toggle(filter.pending, value))}
      title={title}
    />
  );
}
