/*
 * Lets the user pick the category of a new listing and go on to the photos. The flow of the draft
 * decides which list is shown: booking categories for daily rent, otherwise the general ones with
 * a filter for sale or rent. A tap goes to the category choice hook, which updates the draft and
 * asks the server. Its answer either enables the next step or comes back as a notice, which is
 * shown in a dialog.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBookingCategories, useCategories } from '@/app/api/categories';
import { checkAuth } from '@/app/components/auth';
import { appConfig } from '@/app/core/config';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { FOR_RENT_CATEGORIES, FOR_SALE_CATEGORIES } from '@/app/domain';
import { ADDING_STEPS } from '@/app/state';
import { asTranslationKey, strings } from '@/app/texts';
import { rounded, TarvikButtonsGroup, VerticalActionsDialog } from '@/ui-kit';
import { AddingListingLayout } from '../AddingListingLayout';
import { useListingDraftAccessor, useStartOrResumeDraftOnFocus } from '../useListingDraft';
import { CategoryRow } from './CategoryRow';
import { useNewListingCategoryChoice } from './useNewListingCategoryChoice';

const categoryKinds = ['all', 'for_sale', 'for_rent'] as const;
/**
 * `all` has no list on purpose: the optional call below then gives undefined, and `?? true` lets
 * every category through. The keys must match `categoryKinds`, whose values also serve as text
 * keys for the buttons.
 */
const categoriesByKind = { all: undefined, for_sale: FOR_SALE_CATEGORIES, for_rent: FOR_RENT_CATEGORIES };

function SelectCategory() {
  // The screen can be opened without params, so the fallback object is needed.
  const { isFirstPage } = useAppRoute<'SelectCategoryScreen'>().params ?? {};
  const { push } = useAppNavigation();
  const { flow } = useListingDraftAccessor();
  const isDailyRent = flow === 'daily-rent';
  // In the license flow, this isn't the first screen: the deed screen comes first, and has already started
  // the draft.
  useStartOrResumeDraftOnFocus(flow !== 'licence-service');
  const [kind, setKind] = useState<(typeof categoryKinds)[number]>('all');
  const { categoriesWithoutAll } = useCategories();
  const { bookingCategoriesWithoutAll = [] } = useBookingCategories();
  const choice = useNewListingCategoryChoice();
  const { notice } = choice;

  // The filter changes what is listed, not what is chosen. A category chosen under `for_rent`
  // stays in the draft when the user switches to `for_sale`, even though its row is no longer
  // visible.
  const visibleCategories = isDailyRent
    ? bookingCategoriesWithoutAll
    : categoriesWithoutAll.filter(({ id }) => categoriesByKind[kind]?.includes(id) ?? true);

  return (
    <AddingListingLayout
      headerText={strings('choose_category')}
      progress={{ currentPage: 2, totalPages: ADDING_STEPS }}
      isFirstPage={isFirstPage}
      isScreenLoading={choice.isLoading}
      onNext={choice.isConfirmed ? () => push('UploadImagesScreen', { flow }) : undefined}
    >
      {!isDailyRent && (
        <TarvikButtonsGroup
          items={categoryKinds.map((value) => ({ label: strings(value), value }))}
          value={kind}
          onChangeSelection={({ value }) => setKind(value as typeof kind)}
          containerStyle={styles.kinds}
        />
      )}
      <View role="radiogroup" aria-label={strings('choose_category')} style={styles.list}>
        {visibleCategories.map((category, index) => (
          <CategoryRow
            key={category.id}
            name={category[appConfig.lang]}
            isChosen={category.id === choice.category}
            isShaded={index % 2 === 1}
            onPress={() => choice.choose(category.id)}
          />
        ))}
      </View>
      <VerticalActionsDialog
        visible={Boolean(notice)}
        onDismiss={choice.closeNotice}
        title={notice?.[`title_${appConfig.lang}`] ?? ''}
        description={notice?.[`message_${appConfig.lang}`] ?? ''}
        actions={(notice?.buttons ?? []).map((code) => ({
          label: strings(asTranslationKey(code)),
          action: choice.getAction(code),
        }))}
        lastIsNeutral
      />
    </AddingListingLayout>
  );
}

export const SelectCategoryScreen = checkAuth(SelectCategory, 'SelectCategoryScreen');

/**
 * Hiding the overflow clips the coloured row backgrounds to the rounded corners of the list.
 */
const styles = StyleSheet.create({
  kinds: { marginBottom: 12 },
  list: { ...rounded.md, overflow: 'hidden' },
});
