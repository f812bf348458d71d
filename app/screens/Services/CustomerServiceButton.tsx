import Headset from 'lucide-react-native/icons/headset';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SupportBadge } from '@/app/components/user';
import { openMessenger } from '@/app/state';
import { strings } from '@/app/texts';
import { type IconDrawing, TarvikButton } from '@/ui-kit';

const SupportIcon = (props: ComponentProps<IconDrawing>) => (
  <View>
    <Headset {...props} />
    <SupportBadge top={-6} left={-8} />
  </View>
);

export const CustomerServiceButton = () => (
  <TarvikButton
    type="outline"
    icon={SupportIcon}
    title={strings('customer_service')}
    onPress={openMessenger}
  />
);
