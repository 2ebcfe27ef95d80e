import type { FilterOption } from '@/content/types';

import type { CheckboxFilterItem } from './CheckboxFilter';

/** The options by name, each with the number of hotels that have it. One that none has can't be chosen. */
export function countOptions(options: readonly FilterOption[], found: readonly string[]): CheckboxFilterItem<string>[] {
  const counts = new Map<string, number>();
  for (const code of found) counts.set(code, (counts.get(code) ?? 0) + 1);
  return options
    .map(({ value, name }) => {
      const count = counts.get(value) ?? 0;
      return { value, label: `${name} (${count})`, disabled: count === 0 };
    })
    .toSorted((a, b) => a.label.localeCompare(b.label));
}

export function toggle<Value>(selected: ReadonlySet<Value>, value: Value): ReadonlySet<Value> {
  const changed = new Set(selected);
  if (!changed.delete(value)) changed.add(value);
  return changed;
}
