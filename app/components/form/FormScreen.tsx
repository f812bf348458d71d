import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';
import { colors, FormBody, spacing } from '@/ui-kit';
import { AppLayout } from '../AppLayout';
import { SubmitButton } from '../bottomBars';
import type { FormFrame } from './useForm';

interface FormPageProps extends Pick<ScrollViewProps, 'contentContainerStyle' | 'keyboardDismissMode'> {
  form: FormFrame;
  /** Title of the submit button, "Continue" by default. */
  submitTitle?: string;
  disabled?: boolean;
  children: ReactNode;
}

/** Shows form fields with a submit button below. For screens that already have a header. */
export function FormPage({ form, submitTitle, disabled, children, ...scroll }: FormPageProps) {
  return (
    <FormBody
      scrollViewRef={form.fieldRegistry.scrollViewRef}
      isSending={form.isSending}
      contentContainerStyle={spacing.p4}
      {...scroll}
      footer={
        <SubmitButton
          {...(submitTitle && { title: submitTitle })}
          disabled={disabled || form.isLoading}
          loading={form.isBusy}
          onPress={form.submit}
        />
      }
    >
      {children}
    </FormBody>
  );
}

interface FormScreenProps extends FormPageProps {
  title: string;
  backgroundColor?: string;
}

/** Shows a whole screen with a header, form fields, and a submit button. */
export const FormScreen = ({ title, backgroundColor = colors.WHITE, ...page }: FormScreenProps) => (
  <AppLayout headerText={title} backgroundColor={backgroundColor}>
    <FormPage {...page} />
  </AppLayout>
);
