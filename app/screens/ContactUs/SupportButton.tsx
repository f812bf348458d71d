import Headset from 'lucide-react-native/icons/headset';
import { useConfigurations } from '@/app/api/info';
import { PaidSupportButton } from '@/app/components/user';
import { openMailToSupport, openUrl } from '@/app/core/helpers';
import { openSupportMessenger, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';

/** Button that opens the support channel for the user: paid support, email, messenger, or WhatsApp. */
export function SupportButton() {
  const { user, isSubscribed } = useUser();
  const { supportUsingIntercom, supportSettings } = useConfigurations();
  if (user && isSubscribed) return <PaidSupportButton />;

  function handleContactUs() {
    const whatsappLink = supportSettings?.customer_support?.whatsapp_link;
    if (!user) openMailToSupport();
    else if (supportUsingIntercom || !whatsappLink) openSupportMessenger();
    else openUrl(whatsappLink);
  }

  return <TarvikButton icon={Headset} title={strings('technical_support')} onPress={handleContactUs} />;
}
