import X from 'lucide-react-native/icons/x';
import type { ComponentProps } from 'react';
import { useAppNavigation } from '@/app/core/navigation';
import { emptyNewListing } from '@/app/state';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, FormLayout, showDialog, spacing, TopAppBar } from '@/ui-kit';
import { useIsSendingLicensedListing, useListingDraftAccessor } from './useListingDraft';

interface AddingListingLayoutProps extends Omit<ComponentProps<typeof FormLayout>, 'appBar'> {
  /** True for the first step. Going back then discards the draft, so the user is asked to confirm. */
  isFirstPage?: boolean;
  hideExitButton?: boolean;
}

/** Returns a function that cancels adding a listing: it clears the draft and opens the map. */
export function useBackToMainScreen() {
  const { navigate } = useAppNavigation();
  const draft = useListingDraftAccessor();
  return () => {
    // Keep a draft that is being published, because the server may still reject it.
    if (!draft.isBeingSent()) draft.change(emptyNewListing());
    navigate('MapScreen');
  };
}

/**
 * Layout for every step of adding a listing. Without `onPrev`, the back button returns to the previous
 * screen.
 */
export function AddingListingLayout({
  isFirstPage,
  hideExitButton,
  headerText,
  onPrev,
  ...layout
}: AddingListingLayoutProps) {
  const { goBack } = useAppNavigation();
  const backToMainScreen = useBackToMainScreen();
  const confirmExit = () =>
    showDialog({
      message: strings('exit_adding'),
      cancelable: true,
      buttons: {
        neutral: { text: strings('back') },
        positive: { text: strings('sure'), onPress: backToMainScreen },
      },
    });
  const handleBack = isFirstPage ? confirmExit : (onPrev ?? goBack);

  return (
    <FormLayout
      nextText={strings('next')}
      backText={strings('back')}
      contentContainerStyle={spacing.p4}
      isSending={useIsSendingLicensedListing()}
      {...layout}
      onPrev={handleBack}
      appBar={
        <TopAppBar
          text={headerText}
          goBack={handleBack}
          right={
            hideExitButton ? undefined : (
              <ClickableIcon
                icon={X}
                size={30}
                color={colors.PRIMARY}
                onPress={confirmExit}
                accessibilityLabel={strings('EXIT_ADD_LISTING')}
              />
            )
          }
        />
      }
    />
  );
}
