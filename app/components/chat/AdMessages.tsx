import { View } from 'react-native';
import { listingMsgs } from '@/app/api/chat';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { spacing, TarvikText } from '@/ui-kit';
import { useOnReturnToScreen } from '../useOnReturnToScreen';
import { ChatItem } from './ChatItem';

/** Shows the owner of a listing all conversations about this listing. */
export function AdMessages({ listingId }: { listingId: number }) {
  const { data, refetch } = useSignedInQuery({
    queryKey: ['listingMsgs', listingId],
    queryFn: () => listingMsgs({ listing_id: listingId }),
  });
  useOnReturnToScreen(refetch);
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
