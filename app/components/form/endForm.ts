import { currentScreen, type RouteName, resetToMap } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { toast } from '@/ui-kit';

/**
 * What follows on a form's request: the user is told, and led to the map, or elsewhere, from whichever page of the
 * form is shown by then. Some requests are answered with nothing at all; `false` alone refuses.
 */
export function endForm(
  answer: unknown,
  success: TranslationKey,
  pages: readonly RouteName[],
  leave = resetToMap,
) {
  if (answer === false) return toast({ type: 'error', body: strings('error_something_wrong') });
  toast({ body: strings(success) });
  if (pages.includes(currentScreen())) leave();
}
