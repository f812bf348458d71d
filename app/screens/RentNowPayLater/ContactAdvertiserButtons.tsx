import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { getPhoneAsStringAsync } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { WhatsappIcon } from '@/app/components/user';
import { callNumber, openUrl } from '@/app/core/helpers';
import { useGetIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';

export function ContactAdvertiserButtons({ listingId: id }: { listingId: number }) {
  const isCurrentScreen = useGetIsCurrentScreen();
  const call = useSubmit(['callAdvertiser', id], async () => {
    const phone = await getPhoneAsStringAsync({ id, whatsapp: false });
    if (isCurrentScreen()) await callNumber(phone);
  });
  const openWhatsapp = useSubmit(['writeToAdvertiser', id], async () => {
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
        loading={openWhatsapp.isPending}
        onPress={openWhatsapp.submit}
        containerStyle={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, button: { flex: 1 } });
