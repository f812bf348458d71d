import { useAppNavigation } from '@/app/core/navigation';
import { RefusedError } from '@/app/core/request';
import { type StorageKey, setInStorage } from '@/app/core/storage';
import { strings } from '@/app/texts';
import type { steps } from './steps';

/** Keeps what a page holds for the last one, then goes on. */
export function useKeepStep<Step>(key: StorageKey<Step | null>, next: (typeof steps)[number]) {
  const { navigate } = useAppNavigation();
  return async (step: Step) => {
    if (!(await setInStorage(key, step))) throw new RefusedError(strings('error_something_wrong'));
    navigate(next);
  };
}
