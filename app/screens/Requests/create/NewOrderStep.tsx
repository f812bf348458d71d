import { useFocusEffect } from '@react-navigation/native';
import { type ComponentProps, type RefObject, useCallback, useRef } from 'react';
import { useIsFormSubmitting } from '@/app/components';
import { useAppNavigation, useCloseOnNavigation } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { type FilterState, searchRestored } from '@/app/state';
import { strings } from '@/app/texts';
import { FormLayout, spacing } from '@/ui-kit';

interface NewOrderStepProps extends Omit<ComponentProps<typeof FormLayout>, 'progress' | 'onPrev'> {
  step: 1 | 2 | 3;
}

type KeptSearch = RefObject<FilterState | null>;

// A link may lead to another map, which the search follows. Stands before the page's own map: that
// goes where the search is as soon as the user is back.
function SearchKeeper({ kept }: { kept: KeptSearch }) {
  useCloseOnNavigation(() => {
    kept.current = appStore.getState().filter;
  });
  useFocusEffect(
    useCallback(() => {
      if (kept.current) appStore.dispatch(searchRestored(kept.current));
      kept.current = null;
    }, [kept]),
  );
  return null;
}

/** A new request is made of the map's own search, which keeps what is chosen here. */
export function NewOrderStep({ step, onNext, children, ...layout }: NewOrderStepProps) {
  const navigation = useAppNavigation();
  const kept: KeptSearch = useRef(null);
  // The last page sends what the others show.
  const isSending = useIsFormSubmitting('createSearch');
  return (
    <FormLayout
      headerText={strings('new_order')}
      progress={{ currentPage: step, totalPages: 3 }}
      backText={strings('back')}
      nextText={strings('next')}
      onPrev={() => navigation.canGoBack() && navigation.goBack()}
      contentContainerStyle={spacing.p4}
      isSending={isSending}
      disableNext={isSending}
      disablePrev={isSending}
      onNext={() => {
        // The next steps change the search for this one, too.
        kept.current = null;
        onNext?.();
      }}
      {...layout}
    >
      <SearchKeeper kept={kept} />
      {children}
    </FormLayout>
  );
}
