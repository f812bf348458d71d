import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { listingMsgs } from '@/app/api/chat';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikText } from '@/ui-kit';
import { useOnReturn } from '../useOnReturn';
import { ChatItem } from './ChatItem';

/** The conversations about a listing, for its owner. */
export function AdMessages({ listingId }: { listingId: number }) {
  const userId = useUser().user?.user_id;
  const { data, refetch } = useQuery({
    queryKey: ['listingMsgs', listingId, userId],
    queryFn: () => listingMsgs({ listing_id: listingId }),
    enabled: Boolean(userId),
  });
  useOnReturn(refetch);
  if (!data?.length) return null;
  return (
    <View>
      <TarvikText type="subtitle-2" containerStyle={spacing.p4}>
        {strings('messages')}
      </TarvikText>
      {data.map((message) => (
        <ChatItem key={message.msg_id} message={message} showDelete={false} />
      ))}
    </View>
  );
}
