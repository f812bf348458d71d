import { createContext, type ReactNode, use } from 'react';
import { Platform } from 'react-native';

const FieldLockContext = createContext(false);

/** Returns whether the component is inside a locked `FieldLock`. */
export const useIsFieldLocked = () => use(FieldLockContext);

interface FieldLockProps {
  isLocked?: boolean;
  children: ReactNode;
}

/**
 * Prevents changes to all fields and buttons inside, also in their open drawers, while the form is being
 * submitted. Locked fields look the same as before and keep the focus.
 */
export function FieldLock({ isLocked = false, children }: FieldLockProps) {
  return <FieldLockContext value={useIsFieldLocked() || isLocked}>{children}</FieldLockContext>;
}

/** Keeps buttons usable inside a locked `FieldLock`, for example to close a drawer. */
export const IgnoreFieldLock = ({ children }: { children: ReactNode }) => (
  <FieldLockContext value={false}>{children}</FieldLockContext>
);

/**
 * Props for a text input inside a locked `FieldLock`. Undefined on Android, because a read-only input would
 * lose the focus and close the keyboard. On Android, `onChangeText` must ignore the new text instead.
 */
export const lockedTextInputProps = Platform.OS === 'web' ? { readOnly: true } : undefined;
