import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { getPhoneAsStringAsync } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { WhatsappIcon } from '@/app/components/user';
import { callNumber, openUrl } from '@/app/core/helpers';
import { useIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';

export function AdvertiserButtons({ listingId: id }: { listingId: number }) {
  const isCurrentScreen = useIsCurrentScreen();
  const call = useSubmit(['callAdvertiser', id], async () => {
    const phone = await getPhoneAsStringAsync({ id, whatsapp: false });
    if (isCurrentScreen()) await callNumber(phone);
  });
  const write = useSubmit(['writeToAdvertiser', id], async () => {
    const chat = await getPhoneAsStringAsync({ id, whatsapp: true });
    if (isCurrentScreen()) await openUrl(chat);
  });
  return (
    <View style={styles.row}>
      <TarvikButton
        type="outline"
        color="assistant"
        icon={Phone}
        title={strings('call')}
        loading={call.isPending}
        onPress={call.submit}
        containerStyle={styles.button}
      />
      <TarvikButton
        type="outline"
        icon={WhatsappIcon}
        title={strings('whatsapp')}
        loading={write.isPending}
        onPress={write.submit}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, button: { flex: 1 } });
