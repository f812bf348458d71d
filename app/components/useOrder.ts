import { useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { untilLoginChanges } from '@/app/core/login';
import { hideErrorToast } from '@/ui-kit';

/**
 * One press, one order: busy from the press to the end of the whole chain, which runs to its end
 * even when the screen that started it is gone. But once another user has signed in, or this one
 * out, no request of the chain is answered any more, so that nothing follows. A long wait of
 * another kind in it, such as for a file, goes through `forThisLogin`.
 */
export function useOrder<Args extends unknown[]>(key: string, run: (...args: Args) => Promise<unknown>) {
  const isBusy = useRef(false);
  const { mutate, isPending } = useMutation({
    mutationKey: [key],
    mutationFn: (args: Args) => untilLoginChanges(run(...args)),
    onSettled: () => {
      isBusy.current = false;
    },
  });

  function order(...args: Args) {
    if (isBusy.current) return;
    isBusy.current = true;
    hideErrorToast();
    mutate(args);
  }
  return { order, isPending };
}
