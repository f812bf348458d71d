import { useEffect, useState } from 'react';

interface Wizard {
  /** Its pages that are mounted now. */
  open: number;
  pages: Map<string, unknown>;
}

const wizards = new Map<string, Wizard>();

function wizardOf(name: string) {
  const wizard = wizards.get(name) ?? { open: 0, pages: new Map() };
  wizards.set(name, wizard);
  return wizard;
}

/**
 * What a page of a wizard made at its first showing, for every later one, until no page of the
 * wizard is open any more. Without a wizard each showing makes its own.
 */
export function useKept<Kept>(wizard: string | undefined, page: string, make: () => Kept): Kept {
  const [kept] = useState(() => (wizard && (wizards.get(wizard)?.pages.get(page) as Kept)) || make());

  useEffect(() => {
    if (!wizard) return;
    const { pages } = wizardOf(wizard);
    pages.set(page, kept);
    wizardOf(wizard).open += 1;
    return () => {
      const left = wizardOf(wizard);
      left.open -= 1;
      // The page that takes the place of this one opens within the same turn.
      queueMicrotask(() => left.open === 0 && wizards.delete(wizard));
    };
  }, [wizard, page, kept]);
  return kept;
}
