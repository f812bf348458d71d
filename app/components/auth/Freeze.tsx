import { type ReactNode, Suspense, use } from 'react';

// A promise that never settles: React stops rendering the children while it waits for this promise. Must be a
// real promise that is created only once. Otherwise React tries to render the children again and again.
const never = new Promise<void>(() => undefined);

function Page({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) {
  if (isFrozen) use(never);
  return children;
}

interface FreezeProps {
  isFrozen: boolean;
  /** Shown instead of the children while they are frozen. */
  placeholder: ReactNode;
  children: ReactNode;
}

/** Stops rendering its children while `isFrozen` is true. The children keep their state. */
export const Freeze = ({ isFrozen, placeholder, children }: FreezeProps) => (
  <Suspense fallback={placeholder}>
    <Page isFrozen={isFrozen}>{children}</Page>
  </Suspense>
);
