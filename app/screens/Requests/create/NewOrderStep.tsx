import type { ComponentProps } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { FormLayout, spacing } from '@/ui-kit';

interface NewOrderStepProps extends Omit<ComponentProps<typeof FormLayout>, 'progress' | 'onPrev'> {
  step: 1 | 2 | 3;
}

/** A new request is made of the map's own search, which keeps what is chosen here. */
export function NewOrderStep({ step, ...layout }: NewOrderStepProps) {
  const navigation = useAppNavigation();
  return (
    <FormLayout
      headerText={strings('new_order')}
      progress={{ currentPage: step, totalPages: 3 }}
      backText={strings('back')}
      nextText={strings('next')}
      onPrev={() => navigation.canGoBack() && navigation.goBack()}
      contentContainerStyle={spacing.p4}
      {...layout}
    />
  );
}
