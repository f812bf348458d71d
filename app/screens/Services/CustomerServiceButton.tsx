import Headset from 'lucide-react-native/icons/headset';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { UnreadSupportBadge } from '@/app/components/user';
import { openSupportMessenger } from '@/app/state';
import { strings } from '@/app/texts';
import { type IconComponent, TarvikButton } from '@/ui-kit';

const SupportIcon = (props: ComponentProps<IconComponent>) => (
  <View>
    <Headset {...props} />
    <UnreadSupportBadge top={-6} left={-8} />
  </View>
);

export const CustomerServiceButton = () => (
  <TarvikButton
    type="outline"
    icon={SupportIcon}
    title={strings('customer_service')}
    onPress={openSupportMessenger}
  />
);
