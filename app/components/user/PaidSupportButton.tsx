import MessageCircle from 'lucide-react-native/icons/message-circle';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { openSupportMessenger, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { UnreadSupportBadge } from './UnreadSupportBadge';
import { WhatsappIcon } from './WhatsappIcon';

/** Shows a button that contacts the support for users with a paid subscription. */
export function PaidSupportButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { isSubscribed, user } = useUser();
  const { supportUsingIntercom, supportSettings } = useConfigurations();

  function open() {
    if (!user || !isSubscribed) return;
    if (supportUsingIntercom) openSupportMessenger();
    else openUrl(supportSettings?.customer_support?.whatsapp_link || appConfig.paidWhatsappSupport);
  }

  return (
    <View style={style}>
      <TarvikButton
        icon={supportUsingIntercom ? MessageCircle : WhatsappIcon}
        title={strings('subscriber_support')}
        onPress={open}
      />
      {supportUsingIntercom && <UnreadSupportBadge top={-6} left={-6} />}
    </View>
  );
}
