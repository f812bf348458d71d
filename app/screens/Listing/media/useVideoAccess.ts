import { useMutation } from '@tanstack/react-query';
import { getVideoAccess, increment } from '@/app/api/listing';
import { useAppNavigation } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog } from '@/ui-kit';
import type { ShownListing } from '../types';

interface VideoAccess {
  uri?: string;
  listing?: ShownListing;
  onSuccess?: () => void;
}

/** A video plays from an address that the server gives to signed-in users, when they ask for it. */
export function useVideoAccess({ uri, listing, onSuccess }: VideoAccess) {
  const { user } = useUser();
  const { navigate } = useAppNavigation();
  const access = useMutation({ mutationKey: ['getVideoAccess'], mutationFn: getVideoAccess, onSuccess });
  const count = useMutation({ mutationKey: ['increment'], mutationFn: increment });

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
    if (access.data || access.isPending) return;
    if (!user) return askToSignIn();
    if (uri) access.mutate(`${uri}/${uri}_720x1280.mp4`);
    if (listing?.id) count.mutate({ id: listing.id, type: 'videos' });
  }

  return { videoUrl: access.data ?? undefined, getVideoUrl, isLoading: access.isPending };
}
