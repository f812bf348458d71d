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
import { useDraft, useFlowBeginning } from '../useDraft';
import { CategoryRow } from './CategoryRow';
import { useCategoryChoice } from './useCategoryChoice';

const kinds = ['all', 'for_sale', 'for_rent'] as const;
const shownIn = { all: undefined, for_sale: FOR_SALE_CATEGORIES, for_rent: FOR_RENT_CATEGORIES };

function SelectCategory() {
  const { isFirstPage } = useAppRoute<'SelectCategoryScreen'>().params ?? {};
  const { push } = useAppNavigation();
  const { flow } = useDraft();
  const isDailyRent = flow === 'daily-rent';
  // The license flow has begun one page earlier, with the deed.
  useFlowBeginning(flow !== 'licence-service');
  const [kind, setKind] = useState<(typeof kinds)[number]>('all');
  const { categoriesWithoutAll } = useCategories();
  const { bookingCategoriesWithoutAll = [] } = useBookingCategories();
  const choice = useCategoryChoice();
  const { held } = choice;

  const shown = isDailyRent
    ? bookingCategoriesWithoutAll
    : categoriesWithoutAll.filter(({ id }) => shownIn[kind]?.includes(id) ?? true);

  return (
    <AddingListingLayout
      headerText={strings('choose_category')}
      progress={{ currentPage: 2, totalPages: ADDING_STEPS }}
      isFirstPage={isFirstPage}
      isScreenLoading={choice.isAsking}
      onNext={choice.isConfirmed ? () => push('UploadImagesScreen', { flow }) : undefined}
    >
      {!isDailyRent && (
        <TarvikButtonsGroup
          items={kinds.map((value) => ({ label: strings(value), value }))}
          value={kind}
          onChangeSelection={({ value }) => setKind(value as typeof kind)}
          containerStyle={styles.kinds}
        />
      )}
      <View role="radiogroup" aria-label={strings('choose_category')} style={styles.list}>
        {shown.map((category, index) => (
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
        visible={Boolean(held)}
        onDismiss={choice.release}
        title={held?.[`title_${appConfig.lang}`] ?? ''}
        description={held?.[`message_${appConfig.lang}`] ?? ''}
        actions={(held?.buttons ?? []).map((code) => ({
          label: strings(asTranslationKey(code)),
          action: choice.actionOf(code),
        }))}
        lastIsNeutral
      />
    </AddingListingLayout>
  );
}

export const SelectCategoryScreen = checkAuth(SelectCategory, 'SelectCategoryScreen');

const styles = StyleSheet.create({
  kinds: { marginBottom: 12 },
  list: { ...rounded.md, overflow: 'hidden' },
});
