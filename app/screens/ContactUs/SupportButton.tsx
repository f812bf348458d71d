import Headset from 'lucide-react-native/icons/headset';
import { useConfigurations } from '@/app/api/info';
import { PaidSupportButton } from '@/app/components/user';
import { openMailToSupport, openUrl } from '@/app/core/helpers';
import { openMessenger, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';

/** Leads to the channel that fits the user. */
export function SupportButton() {
  const { user, isSubscribed } = useUser();
  const { supportUsingIntercom, supportSettings } = useConfigurations();
  if (user && isSubscribed) return <PaidSupportButton />;

  function handleContactUs() {
    const whatsappLink = supportSettings?.customer_support?.whatsapp_link;
    if (!user) openMailToSupport();
    else if (supportUsingIntercom || !whatsappLink) openMessenger();
    else openUrl(whatsappLink);
  }

  return <TarvikButton icon={Headset} title={strings('technical_support')} onPress={handleContactUs} />;
}
