/*
 * Wraps the inputs of one contract step in the shared form frame with a heading, progress and a
 * Next button. The step object brings the form and the values gathered so far, from which the
 * contract title in the header comes. Next is disabled while the request under CONTRACT_SUBMIT_KEY
 * is being sent.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useIsCurrentFormSubmitting } from '@/app/components';
import { FormStep } from '@/app/components/form';
import { strings, type TranslationKey } from '@/app/texts';
import { border, colors, rounded, TarvikText } from '@/ui-kit';
import { CONTRACT_SUBMIT_KEY, type ContractStep } from './useContractStep';

interface EjarMultiFormLayoutProps {
  step: ContractStep;
  /**
   * A translation key, not a text: the layout translates it.
   */
  title: TranslationKey;
  /** Number of this step, from 1 to 4. */
  currentPage: number;
  children: ReactNode;
}

/** Layout shared by all steps of the rental contract forms. */
export function EjarMultiFormLayout({ step, title, currentPage, children }: EjarMultiFormLayoutProps) {
  // The contract title is joined on without a separator. If it is empty, the header is just the
  // 'rental_form' text.
  return (
    <FormStep
      form={step.form}
      disableNext={useIsCurrentFormSubmitting(CONTRACT_SUBMIT_KEY)}
      title={`${strings('rental_form')}${step.fields.ui.contract_title}`}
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
