import CloudOff from 'lucide-react-native/icons/cloud-off';
import Star from 'lucide-react-native/icons/star';
import { ListNotice, type ListRequest } from '@/app/components/listing';
import { strings } from '@/app/texts';
import { Loader } from '@/ui-kit';

/** In place of reviews that are not there. */
export function MissingReviews({ request }: { request: ListRequest }) {
  const { isFetching, isError, isPaused, retry } = request;
  if (isFetching) return <Loader width={60} height={60} />;
  if (isError || isPaused) {
    return (
      <ListNotice
        icon={CloudOff}
        title={strings('reviews_not_loaded')}
        action={{ title: strings('retry'), onPress: retry }}
      />
    );
  }
  return <ListNotice icon={Star} title={strings('no_reviews')} />;
}
