import type { ComponentProps } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { FormLayout, spacing } from '@/ui-kit';
import type { FormFrame } from './useForm';

interface FormStepProps
  extends Omit<ComponentProps<typeof FormLayout>, 'headerText' | 'progress' | 'onNext' | 'scrollViewRef'> {
  form: FormFrame;
  title: string;
  /** As the progress bar shows them: the step, and how many there are. */
  progress: readonly [step: number, steps: number];
}

/** A page of a wizard. Without `onPrev` the way back leaves the screen. */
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
      scrollViewRef={form.spots.scroll}
    />
  );
}
