import { useFocusEffect } from '@react-navigation/native';
import { type ComponentProps, type RefObject, useCallback, useRef } from 'react';
import { useIsCurrentFormSubmitting } from '@/app/components';
import { useAppNavigation, useCloseOnLinkOrPushMessage } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { type FilterState, searchRestored } from '@/app/state';
import { strings } from '@/app/texts';
import { FormLayout, spacing } from '@/ui-kit';

interface NewOrderStepProps extends Omit<ComponentProps<typeof FormLayout>, 'progress' | 'onPrev'> {
  step: 1 | 2 | 3;
}

type SavedSearchRef = RefObject<FilterState | null>;

// Saves the search when a link or push message opens another screen, and restores the search when the user
// returns. Render this component before the map on the same screen: when the screen gets the focus, the map
// moves to the current search, so the search must be restored first.
function SearchRestorer({ savedSearch }: { savedSearch: SavedSearchRef }) {
  useCloseOnLinkOrPushMessage(() => {
    savedSearch.current = appStore.getState().filter;
  });
  useFocusEffect(
    useCallback(() => {
      if (savedSearch.current) appStore.dispatch(searchRestored(savedSearch.current));
      savedSearch.current = null;
    }, [savedSearch]),
  );
  return null;
}

/**
 * Layout for the steps of a new request. The request uses the same search as the map, so choices made here
 * also change the map's search.
 */
export function NewOrderStep({ step, onNext, children, ...layout }: NewOrderStepProps) {
  const navigation = useAppNavigation();
  const savedSearch: SavedSearchRef = useRef(null);
  // The last step sends the values of all steps, so all steps are disabled while the request is being sent.
  const isSending = useIsCurrentFormSubmitting('createSearch');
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
        // Forget the saved search. Otherwise it would be restored when the user returns to this step, and the
        // search changes made in the next steps would be lost.
        savedSearch.current = null;
        onNext?.();
      }}
      {...layout}
    >
      <SearchRestorer savedSearch={savedSearch} />
      {children}
    </FormLayout>
  );
}
