import Headset from 'lucide-react-native/icons/headset';
import { View } from 'react-native';
import { openMessenger, useFetchIntercomUnreadCount } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikBadge, TarvikButton } from '@/ui-kit';

export function CustomerServiceButton() {
  const { unreadCount } = useFetchIntercomUnreadCount();
  return (
    <View>
      <TarvikButton
        type="outline"
        icon={Headset}
        title={strings('customer_service')}
        onPress={openMessenger}
      />
      <TarvikBadge title={unreadCount} top={-6} left={-4} height={18} />
    </View>
  );
}
