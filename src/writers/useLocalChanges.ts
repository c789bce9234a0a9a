import { useState } from 'react';

interface Held<Given> {
  given: Given;
  changes: Partial<NonNullable<Given>>;
}

/**
 * A record as its host last read it, with what the user has changed on it since. A change holds
 * until the host brings another value of that field, or another record.
 */
export function useLocalChanges<Given extends { id: number } | undefined>(given: Given) {
  const [held, setHeld] = useState<Held<Given>>({ given, changes: {} });
  if (held.given !== given) setHeld({ given, changes: stillOpen(held, given) });

  const change = (fields: Partial<NonNullable<Given>>) =>
    setHeld((latest) => {
      // Rows are reused: the row may show another record by now.
      if (latest.given?.id !== given?.id) return latest;
      return { ...latest, changes: { ...latest.changes, ...fields } };
    });
  const record: Given = held.given && { ...held.given, ...held.changes };
  return [record, change, held.changes] as const;
}

function stillOpen<Given extends { id: number } | undefined>(
  { given: before, changes }: Held<Given>,
  now: Given,
) {
  if (!before || before.id !== now?.id) return {};
  const entries = Object.entries(changes).filter(
    ([name]) => Reflect.get(before, name) === Reflect.get(now, name),
  );
  return Object.fromEntries(entries) as Held<Given>['changes'];
}
