import { createContext, type ReactNode, use } from 'react';
import { Platform } from 'react-native';

const Lock = createContext(false);

/** Whether the fields and buttons around here are held. */
export const useIsLocked = () => use(Lock);

interface FieldLockProps {
  isLocked?: boolean;
  children: ReactNode;
}

/**
 * Holds all fields and buttons below it, also those in their open drawers, while their values are on
 * the way. They look as before and keep the focus, but nothing changes them.
 */
export function FieldLock({ isLocked = false, children }: FieldLockProps) {
  return <Lock value={useIsLocked() || isLocked}>{children}</Lock>;
}

/** For a way out of what is held. */
export const Unlocked = ({ children }: { children: ReactNode }) => <Lock value={false}>{children}</Lock>;

/**
 * For a text input that is held. Android takes focus and keyboard from one that is read-only: there
 * its owner refuses the text, and the input shows its value again.
 */
export const heldText = Platform.OS === 'web' ? { readOnly: true } : undefined;
