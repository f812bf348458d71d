import { type ReactNode, Suspense, use } from 'react';

// One for all pages, and a true promise: for anything else React tries again without end.
const never = new Promise<void>(() => undefined);

function Page({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) {
  if (isFrozen) use(never);
  return children;
}

interface FreezeProps {
  isFrozen: boolean;
  /** Drawn in place of the children while they are frozen. */
  placeholder: ReactNode;
  children: ReactNode;
}

/** Its children keep what they hold, and are not drawn anew while they are frozen. */
export const Freeze = ({ isFrozen, placeholder, children }: FreezeProps) => (
  <Suspense fallback={placeholder}>
    <Page isFrozen={isFrozen}>{children}</Page>
  </Suspense>
);
