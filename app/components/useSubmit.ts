import { useMutation } from '@tanstack/react-query';
import { useState, useSyncExternalStore } from 'react';
import { useIsCurrentScreen } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { hasUserMessage, RefusedError, showFailure } from '@/app/core/request';
import { settleOnSessionChange } from '@/app/core/session';
import { strings } from '@/app/texts';
import { hideErrorToast } from '@/ui-kit';

const subscribe = (redraw: () => void) => queryClient.getMutationCache().subscribe(redraw);

type SubmitKey = string | readonly [string, ...unknown[]];

const isSubmitting = (key: SubmitKey) =>
  queryClient.isMutating({ mutationKey: [key].flat(), exact: true }) > 0;

/** Whether such an order is under way, whichever page has given it. */
export function useIsSubmitting(key: SubmitKey) {
  const isBusy = () => isSubmitting(key);
  return useSyncExternalStore(subscribe, isBusy, isBusy);
}

/**
 * Whether the order that this page's form goes out with is under way: whoever has gone back to an
 * earlier step could send a second one from there. An order from before the page is another form's.
 */
export function useIsFormSubmitting(key: SubmitKey) {
  const isUnderWay = useIsSubmitting(key);
  const [isOthers, setIsOthers] = useState(isUnderWay);
  if (isOthers && !isUnderWay) setIsOthers(false);
  return isUnderWay && !isOthers;
}

/**
 * One order at a time for each key, also from a page that was opened anew: what can be ordered for
 * several things at once has their number in it. Busy from the press to the end of the whole chain,
 * which runs to its end even when the screen that started it is gone. But once another user has
 * signed in, or this one out, no request of the chain is answered any more, so that nothing follows.
 * A long wait of another kind in it goes through `forThisLogin`.
 *
 * A refusal is told here, once; every other failure by its request. Whoever has left the page may
 * be filling in the next form of the kind, and hears that an earlier order is meant.
 */
export function useSubmit<Args extends unknown[]>(key: SubmitKey, run: (...args: Args) => Promise<unknown>) {
  const isPending = useIsSubmitting(key);
  const isCurrentScreen = useIsCurrentScreen();

  function tell(error: Error) {
    if (isCurrentScreen()) return error instanceof RefusedError && showFailure(error.message);
    if (hasUserMessage(error)) showFailure(strings('about_earlier_order', { message: error.message }));
  }

  const { mutate, isPending: isGiven } = useMutation({
    mutationKey: [key].flat(),
    mutationFn: (args: Args) => settleOnSessionChange(run(...args)),
    onError: tell,
  });

  function submit(...args: Args) {
    if (isSubmitting(key)) return;
    hideErrorToast();
    mutate(args);
  }
  return {
    submit: submit,
    isPending,
    /** This page's own order is under way, not that of an earlier one: its fields are to be locked. */
    isSending: isGiven && isPending,
  };
}
