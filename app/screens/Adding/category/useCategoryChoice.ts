import { useState } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { appStore, useAppDispatch, useAppSelector } from '@/app/core/store';
import { openGlobalModal, setCategory, setCategoryFields, updateLicenseConfig } from '@/app/state';
import { useBackToMainScreen } from '../AddingListingLayout';
import { type AddingListingConfig, getAddingListingConfig } from '../operations';

/** The category counts once the server has confirmed it, or let the user go on with it. */
export function useCategoryChoice() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const backToMainScreen = useBackToMainScreen();
  const category = useAppSelector((state) => state.newListing.category);
  const confirmed = useAppSelector((state) => state.newListing.categoryFields?.id);
  const isConfirmed = category > 0 && category === confirmed;
  const [asked, setAsked] = useState<number>();
  const [held, setHeld] = useState<AddingListingConfig>();

  const confirm = ({ category_fields }: AddingListingConfig) => {
    dispatch(setCategory({ category: category_fields.id }));
    dispatch(setCategoryFields({ categoryFields: category_fields }));
  };

  async function choose(id: number) {
    if (asked === id || (isConfirmed && category === id)) return;
    setAsked(id);
    dispatch(setCategory({ category: id }));
    // Its failure has been shown: the row can be tapped again.
    const config = await getAddingListingConfig(id).catch(() => null);
    // Another row was tapped since, or the draft emptied.
    if (appStore.getState().newListing.category !== id) return;
    setAsked(undefined);
    if (!config) return;
    dispatch(updateLicenseConfig({ licenseConfig: config.ad_license_number }));
    if (config.allow_adding || !config.add_listing_pop_message.show) confirm(config);
    else setHeld(config);
  }

  const goOn = () => held && confirm(held);
  const actions: Record<string, () => void> = {
    VERIFY_IAM_SCREEN: () => {
      backToMainScreen();
      navigate('IAMLoginScreen', { desiredService: 'new_listing', returnTo: 'SelectCategoryScreen' });
    },
    FEES_SCREEN: () => navigate('PackagesAndSubscriptionsScreen'),
    VERIFY_OFFICE_SCREEN: () => dispatch(openGlobalModal({ type: 'verify-office' })),
    EXIT_ADD_LISTING: backToMainScreen,
  };

  return {
    category,
    choose,
    isConfirmed,
    isAsking: asked !== undefined,
    held: held?.add_listing_pop_message,
    actionOf: (code: string) => actions[code] ?? goOn,
    release: () => setHeld(undefined),
  };
}
