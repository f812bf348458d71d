import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';
import { colors, FormBody, spacing } from '@/ui-kit';
import { AppLayout } from '../AppLayout';
import { SubmitButton } from '../bottomBars';
import type { FormFrame } from './useForm';

interface FormPageProps extends Pick<ScrollViewProps, 'contentContainerStyle' | 'keyboardDismissMode'> {
  form: FormFrame;
  /** The title of the button at the foot, "Continue" by default. */
  submitTitle?: string;
  disabled?: boolean;
  children: ReactNode;
}

/** The fields over their button, for a page that has a header already. */
export function FormPage({ form, submitTitle, disabled, children, ...scroll }: FormPageProps) {
  return (
    <FormBody
      scrollViewRef={form.spots.scroll}
      isSending={form.isSending}
      contentContainerStyle={spacing.p4}
      {...scroll}
      bar={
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

/** A form on a page of its own. */
export const FormScreen = ({ title, backgroundColor = colors.WHITE, ...page }: FormScreenProps) => (
  <AppLayout headerText={title} backgroundColor={backgroundColor}>
    <FormPage {...page} />
  </AppLayout>
);
