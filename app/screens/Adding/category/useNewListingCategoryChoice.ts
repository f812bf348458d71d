import { useState } from 'react';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { showErrorToast } from '@/app/core/request';
import { useAppDispatch } from '@/app/core/store';
import {
  emptyNewListing,
  openGlobalModal,
  setCategory,
  setCategoryFields,
  updateLicenseConfig,
} from '@/app/state';
import { strings } from '@/app/texts';
import { useBackToMainScreen } from '../AddingListingLayout';
import { type AddingListingConfig, getAddingListingConfig } from '../operations';
import { useListingDraftAccessor, useListingDraftValue } from '../useListingDraft';

/**
 * Manages the choice of a category. A chosen category is confirmed when the server allows it, or when the
 * user continues despite the server's notice.
 */
export function useNewListingCategoryChoice() {
  const dispatch = useAppDispatch();
  const { params } = useAppRoute<'SelectCategoryScreen'>();
  const { navigate, openFromMap } = useAppNavigation();
  const draft = useListingDraftAccessor();
  const backToMainScreen = useBackToMainScreen();
  const category = useListingDraftValue((values) => values.category);
  const confirmedCategory = useListingDraftValue((values) => values.categoryFields?.id);
  const isConfirmed = category > 0 && category === confirmedCategory;
  const [requestedCategory, setRequestedCategory] = useState<number>();
  const [configWithNotice, setConfigWithNotice] = useState<AddingListingConfig>();

  const confirm = ({ category_fields }: AddingListingConfig) => {
    if (!category_fields) return showErrorToast(strings('error_something_wrong'));
    draft.change(setCategory({ category: category_fields.id }));
    draft.change(setCategoryFields({ categoryFields: category_fields }));
  };

  async function choose(id: number) {
    if (requestedCategory === id || (isConfirmed && category === id)) return;
    setRequestedCategory(id);
    draft.change(setCategory({ category: id }));
    // Ignore a failure here: the request has already shown an error, and the user can tap the category again.
    const config = await getAddingListingConfig(id).catch(() => null);
    // Ignore the response if another category was tapped or the draft was cleared.
    if (draft.read().category !== id) return;
    setRequestedCategory(undefined);
    if (!config) return;
    draft.change(updateLicenseConfig({ licenseConfig: config.ad_license_number }));
    if (config.allow_adding || !config.add_listing_pop_message.show) confirm(config);
    else setConfigWithNotice(config);
  }

  const acceptNotice = () => configWithNotice && confirm(configWithNotice);
  const actions: Record<string, () => void> = {
    VERIFY_IAM_SCREEN: () => {
      const { validatedDeedDetails } = draft.read();
      draft.change(emptyNewListing());
      // Keep the deed in the draft: the license request needs the deed, and no later screen asks for it.
      if (validatedDeedDetails) draft.set({ validatedDeedDetails });
      const returnTo = { returnTo: 'SelectCategoryScreen', returnToParams: params } as const;
      openFromMap(0, 'IAMLoginScreen', { desiredService: 'new_listing', ...returnTo });
    },
    FEES_SCREEN: () => navigate('PackagesAndSubscriptionsScreen'),
    VERIFY_OFFICE_SCREEN: () => dispatch(openGlobalModal({ type: 'verify-office' })),
    EXIT_ADD_LISTING: backToMainScreen,
  };

  return {
    category,
    choose,
    isConfirmed,
    isLoading: requestedCategory !== undefined,
    notice: configWithNotice?.add_listing_pop_message,
    getAction: (code: string) => actions[code] ?? acceptNotice,
    closeNotice: () => setConfigWithNotice(undefined),
  };
}
