import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useIsFormSubmitting } from '@/app/components';
import { FormStep } from '@/app/components/form';
import { strings, type TranslationKey } from '@/app/texts';
import { border, colors, rounded, TarvikText } from '@/ui-kit';
import { CONTRACT_ORDER, type ContractPage } from './useContractPage';

interface EjarMultiFormLayoutProps {
  page: ContractPage;
  title: TranslationKey;
  /** From 1 to 4. */
  currentPage: number;
  children: ReactNode;
}

/** The frame of every page that a contract is filled in on. */
export function EjarMultiFormLayout({ page, title, currentPage, children }: EjarMultiFormLayoutProps) {
  return (
    <FormStep
      form={page.form}
      disableNext={useIsFormSubmitting(CONTRACT_ORDER)}
      title={`${strings('rental_form')}${page.fields.ui.contract_title}`}
      progress={[currentPage, 4]}
      contentContainerStyle={styles.page}
    >
      <TarvikText type="subtitle-3" textAlign="center" isHeading containerStyle={styles.title}>
        {strings(title)}
      </TarvikText>
      {children}
    </FormStep>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  title: { ...border.md, ...border.gray_2, ...rounded.md, padding: 8, backgroundColor: colors.WHITE },
});
