import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { WhatsappIcon } from '@/app/components/user';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { useCall } from './useCall';
import { useStartChat } from './useStartChat';

interface ContactProps {
  listing: ShownListing;
  isOwner?: boolean;
  isProjectUnit?: boolean;
}

/** Shows the buttons to call or message a listing's advertiser. */
export function ContactListingOwnerButtons({ listing, isOwner, isProjectUnit }: ContactProps) {
  const { enableWhatsappChat } = useConfigurations();
  const { onChat } = useStartChat({ listing, isProjectUnit });
  const { onCall, onWhatsApp, isCallLoading, isWhatsAppLoading } = useCall({ listing, isProjectUnit });

  return (
    <View style={styles.row}>
      <View style={styles.button}>
        <TarvikButton
          type="outline"
          icon={Phone}
          iconSize={22}
          loading={isCallLoading}
          onPress={onCall}
          accessibilityLabel={strings('call')}
        />
      </View>
      {!isOwner && (
        <View style={styles.button}>
          <TarvikButton
            type="outline"
            color="assistant"
            icon={MessageSquareText}
            iconSize={22}
            onPress={onChat}
            accessibilityLabel={strings('chat')}
          />
        </View>
      )}
      {enableWhatsappChat && (
        <View style={styles.button}>
          <TarvikButton
            type="outline"
            icon={WhatsappIcon}
            iconSize={22}
            loading={isWhatsAppLoading}
            onPress={onWhatsApp}
            accessibilityLabel={strings('whatsapp')}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
