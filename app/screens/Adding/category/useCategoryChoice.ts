/*
 * Keeps a tapped category in the draft and asks the server whether a listing may be added in it.
 * The draft holds two ids: `category` changes at the tap, and `categoryFields` follows on
 * confirmation, so the choice is settled when both agree. An answer with a message to show is
 * parked in `held` until the user picks one of the message's actions.
 */
import { useState } from 'react';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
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
import { useDraft, useDraftValue } from '../useDraft';

/** The category counts once the server has confirmed it, or let the user go on with it. */
export function useCategoryChoice() {
  const dispatch = useAppDispatch();
  const { params } = useAppRoute<'SelectCategoryScreen'>();
  const { navigate, openFromMap } = useAppNavigation();
  const draft = useDraft();
  const backToMainScreen = useBackToMainScreen();
  const category = useDraftValue((values) => values.category);
  const confirmed = useDraftValue((values) => values.categoryFields?.id);
  // If category 1 is confirmed and 2 is tapped, the ids are 2 and 1, so the choice is open until
  // the fields of 2 are stored. The test for more than 0 rules out an empty category.
  const isConfirmed = category > 0 && category === confirmed;
  const [asked, setAsked] = useState<number>();
  const [held, setHeld] = useState<AddingListingConfig>();

  // Both values take the id from the same answer, so they match afterwards. Without fields nothing
  // is stored, and the category stays unconfirmed.
  const confirm = ({ category_fields }: AddingListingConfig) => {
    if (!category_fields) return showFailure(strings('error_something_wrong'));
    draft.change(setCategory({ category: category_fields.id }));
    draft.change(setCategoryFields({ categoryFields: category_fields }));
  };

  async function choose(id: number) {
    // A second tap on a row that is being asked about, or is already confirmed, sends no new
    // request.
    if (asked === id || (isConfirmed && category === id)) return;
    setAsked(id);
    draft.change(setCategory({ category: id }));
    // A failed request has been shown: the row can be tapped again.
    const config = await getAddingListingConfig(id).catch(() => null);
    // Another row was tapped since, or the draft emptied.
    if (draft.read().category !== id) return;
    setAsked(undefined);
    if (!config) return;
    draft.change(updateLicenseConfig({ licenseConfig: config.ad_license_number }));
    // A refusal blocks the user just when there is a message to show. With `allow_adding` false
    // and `show` false, the category is confirmed straight away.
    if (config.allow_adding || !config.add_listing_pop_message.show) confirm(config);
    else setHeld(config);
  }

  const goOn = () => held && confirm(held);
  const actions: Record<string, () => void> = {
    VERIFY_IAM_SCREEN: () => {
      // The deed must be read before the draft is emptied on the next line.
      const { validatedDeedDetails } = draft.read();
      draft.change(emptyNewListing());
      // The license is ordered with the deed, which no later page asks for.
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
    isAsking: asked !== undefined,
    held: held?.add_listing_pop_message,
    // A code without an entry in `actions` means going on with the held category.
    actionOf: (code: string) => actions[code] ?? goOn,
    release: () => setHeld(undefined),
  };
}
