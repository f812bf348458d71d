import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { type StorageKey, setInStorage } from '@/app/core/storage';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import type { steps } from './steps';

/** Keeps what a page holds for the last one, then goes on. */
export function useKeepStep<Step>(key: StorageKey<Step | null>, next: (typeof steps)[number]) {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();

  return async (step: Step) => {
    const isKept = await setInStorage(key, step);
    if (!isKept) return toast({ type: 'error', body: strings('error_something_wrong') });
    if (isCurrentScreen()) navigate(next);
  };
}
