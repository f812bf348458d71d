import View3d from 'lucide-react-native/icons/rotate-3d';
import { WebPage } from '@/app/components';
import { ListNotice } from '@/app/components/lists';
import { openUrl } from '@/app/core/helpers';
import { settings } from '@/app/core/settings';
import { isTourOf } from '@/app/domain';
import { strings } from '@/app/texts';
import { Loader, useIsShownTab } from '@/ui-kit';

const isTour = (address: string) => isTourOf(settings.virtualTourDomain, address);

/**
 * The address is whatever the advertiser has stored. Inside the app only the provider's pages are
 * shown, and only to somebody who asks for them.
 */
export function ListingTour({ address }: { address: string }) {
  const isShown = useIsShownTab();
  const title = strings('virtual_tour');
  if (!isTour(address))
    return <ListNotice icon={View3d} action={{ title, onPress: () => openUrl(address) }} />;
  return isShown && <WebPage uri={address} title={title} isInside={isTour} loader={<Loader overlay />} />;
}
