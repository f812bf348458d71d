import { View } from 'react-native';
import { listingMsgs } from '@/app/api/chat';
import { useOwnQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikText } from '@/ui-kit';
import { useOnReturn } from '../useOnReturn';
import { ChatItem } from './ChatItem';

/** The conversations about a listing, for its owner. */
export function AdMessages({ listingId }: { listingId: number }) {
  const { data, refetch } = useOwnQuery({
    queryKey: ['listingMsgs', listingId],
    queryFn: () => listingMsgs({ listing_id: listingId }),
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
