// biome-ignore lint/style/noRestrictedImports: the form's pages may be gone by then
import { type RouteName, resetToMap, useAppRoute, useFormPages } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { toast } from '@/ui-kit';

/**
 * What follows on a form that the server has taken: the user is told, and the pages of this very
 * form are left for the map, or another place. One begun meanwhile on the same pages stays.
 */
export function useEndForm(pages?: readonly RouteName[]) {
  const { name } = useAppRoute();
  const formPages = useFormPages(pages ?? [name]);
  return (success: TranslationKey, leadOn = resetToMap) => {
    toast({ body: strings(success) });
    formPages.end(leadOn);
  };
}
