import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';
import { colors, FormBody, spacing } from '@/ui-kit';
import { AppLayout } from '../AppLayout';
import { SubmitButton } from '../bottomBars';
import type { FormFrame } from './useForm';

interface FormScreenProps extends Pick<ScrollViewProps, 'contentContainerStyle' | 'keyboardDismissMode'> {
  form: FormFrame;
  title: string;
  /** Of the button at the foot: "Continue" without one. */
  submitTitle?: string;
  disabled?: boolean;
  backgroundColor?: string;
  children: ReactNode;
}

/** A form on a page of its own. */
export function FormScreen({
  form,
  title,
  submitTitle,
  disabled,
  backgroundColor = colors.WHITE,
  children,
  ...scroll
}: FormScreenProps) {
  return (
    <AppLayout headerText={title} backgroundColor={backgroundColor}>
      <FormBody
        scrollViewRef={form.places.scroll}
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
    </AppLayout>
  );
}
