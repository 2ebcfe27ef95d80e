import type { FilterOption } from '@/content/types';

import type { FilterValue } from '../filters/useFilterValue';
import { CheckboxFilter, type CheckboxFilterItem, toggle } from './CheckboxFilter';

/** The options by name, each with the number of hotels that have it. One that none has can't be chosen. */
function countOptions(options: readonly FilterOption[], found: readonly string[]): CheckboxFilterItem<string>[] {
  const counts = new Map<string, number>();
  for (const code of found) counts.set(code, (counts.get(code) ?? 0) + 1);
  return options
    .map(({ value, name }) => {
      const count = counts.get(value) ?? 0;
      return { value, label: `${name} (${count})`, disabled: count === 0 };
    })
    .sort((a, b) => a.label.localeCompare(b.label));
}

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
