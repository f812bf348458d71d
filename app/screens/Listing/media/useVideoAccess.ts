import { useState } from 'react';
import { getVideoAccess, increment } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { noop } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';

interface VideoAccess {
  uri?: string;
  listing?: ShownListing;
  onSuccess?: () => void;
}

/** Fetches the URL of a listing's video when the user wants to play it. Asks signed-out users to sign in. */
export function useVideoAccess({ uri, listing, onSuccess }: VideoAccess) {
  const { user } = useUser();
  const { navigate } = useAppNavigation();
  const [videoUrl, setVideoUrl] = useState<string>();
  const { submit, isPending } = useSubmit(['getVideoAccess', uri], async () => {
    if (listing?.id) increment({ id: listing.id, type: 'videos' }).catch(noop);
    const accessUrl = uri && (await getVideoAccess(`${uri}/${uri}_720x1280.mp4`));
    if (!accessUrl) return;
    setVideoUrl(accessUrl);
    onSuccess?.();
  });

  const askToSignIn = () =>
    showDialog({
      title: strings('tarvik'),
      message: strings('login_to_show_video'),
      cancelable: true,
      buttons: {
        negative: { text: strings('no') },
        positive: {
          text: strings('login'),
          onPress: () => navigate('LoginScreen', { returnTo: 'ListingScreen', returnToListing: listing }),
        },
      },
    });

  function getVideoUrl() {
    if (videoUrl) return;
    if (user) submit();
    else askToSignIn();
  }

  return { videoUrl, getVideoUrl, isLoading: isPending };
}
