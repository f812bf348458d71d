// biome-ignore lint/style/noRestrictedImports: the form's screens may already be closed, so `useAppNavigation` would do nothing
import { type RouteName, resetToMap, useAppRoute, useCloseFormScreens } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { toast } from '@/ui-kit';

/**
 * Returns a function to call after a successful submit. The function shows a success message, closes the
 * screens of the form, and opens the map or another screen. If the user has started a new form on the same
 * screens meanwhile, that form stays open.
 */
export function useShowSuccessAndLeaveForm(formScreens?: readonly RouteName[]) {
  const { name } = useAppRoute();
  const formPages = useCloseFormScreens(formScreens ?? [name]);
  return (success: TranslationKey, openNextScreen = resetToMap) => {
    toast({ body: strings(success) });
    formPages.end(openNextScreen);
  };
}
