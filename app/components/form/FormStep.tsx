import type { ComponentProps } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { FormLayout, spacing } from '@/ui-kit';
import type { FormFrame } from './useForm';

interface FormStepProps
  extends Omit<ComponentProps<typeof FormLayout>, 'headerText' | 'progress' | 'onNext' | 'scrollViewRef'> {
  form: FormFrame;
  title: string;
  /** The current step and the number of steps, for the progress bar. */
  progress: readonly [step: number, steps: number];
}

/** Shows one step of a form with several steps. Without `onPrev`, the back button leaves the screen. */
export function FormStep({ form, title, progress, onPrev, ...layout }: FormStepProps) {
  const navigation = useAppNavigation();
  return (
    <FormLayout
      backText={strings('back')}
      nextText={strings('next')}
      contentContainerStyle={spacing.p4}
      isSending={form.isSending}
      {...layout}
      onPrev={onPrev ?? (() => navigation.canGoBack() && navigation.goBack())}
      headerText={title}
      progress={{ currentPage: progress[0], totalPages: progress[1] }}
      isScreenLoading={form.isBusy || form.isLoading || layout.isScreenLoading}
      onNext={form.submit}
      scrollViewRef={form.fieldRegistry.scrollViewRef}
    />
  );
}
