import { useMutation } from '@tanstack/react-query';
import { useState, useSyncExternalStore } from 'react';
import { useGetIsCurrentScreen } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { hasUserMessage, MutationFailedError, showErrorToast } from '@/app/core/request';
import { resolveOnSessionChange } from '@/app/core/session';
import { strings } from '@/app/texts';
import { hideErrorToast } from '@/ui-kit';

const subscribe = (onChange: () => void) => queryClient.getMutationCache().subscribe(onChange);

type SubmitKey = string | readonly [string, ...unknown[]];

const isSubmitting = (key: SubmitKey) =>
  queryClient.isMutating({ mutationKey: [key].flat(), exact: true }) > 0;

/** Returns whether a mutation with this key is in progress, no matter which screen has started it. */
export function useIsSubmitting(key: SubmitKey) {
  const isBusy = () => isSubmitting(key);
  return useSyncExternalStore(subscribe, isBusy, isBusy);
}

/**
 * Returns whether the current form is being submitted. Use this on the steps before the last one: the user
 * could go back to them and submit the form again. Ignores a mutation that was already in progress when the
 * screen opened, because it belongs to another form.
 */
export function useIsCurrentFormSubmitting(key: SubmitKey) {
  const isPending = useIsSubmitting(key);
  const [isFromOtherForm, setIsFromOtherForm] = useState(isPending);
  if (isFromOtherForm && !isPending) setIsFromOtherForm(false);
  return isPending && !isFromOtherForm;
}

/**
 * Runs one mutation at a time for each key, even if the screen was closed and reopened. Include an id in the
 * key if several mutations may run at the same time.
 *
 * `isPending` is true until `run` has finished. `run` continues even if its screen is closed. But if the user
 * signs out or another user signs in, the mutations in `run` never settle, so that nothing continues for the
 * wrong user. Wrap other long waits in `neverSettleAfterSessionChange`.
 *
 * If the server rejects the mutation, `useSubmit` shows an error message. All other errors are shown by the
 * request itself. If the user has left the screen, `useSubmit` shows the error with the addition "About what
 * you sent earlier", because the user may already be filling in the next form.
 */
export function useSubmit<Args extends unknown[]>(key: SubmitKey, run: (...args: Args) => Promise<unknown>) {
  const isPending = useIsSubmitting(key);
  const isCurrentScreen = useGetIsCurrentScreen();

  function showError(error: Error) {
    if (isCurrentScreen()) return error instanceof MutationFailedError && showErrorToast(error.message);
    if (hasUserMessage(error)) showErrorToast(strings('about_earlier_order', { message: error.message }));
  }

  const { mutate, isPending: isStartedHere } = useMutation({
    mutationKey: [key].flat(),
    mutationFn: (args: Args) => resolveOnSessionChange(run(...args)),
    onError: showError,
  });

  function submit(...args: Args) {
    if (isSubmitting(key)) return;
    hideErrorToast();
    mutate(args);
  }
  return {
    submit,
    isPending,
    /**
     * True while a mutation that was started on this screen is running. Lock the form's fields during this
     * time.
     */
    isSending: isStartedHere && isPending,
  };
}
