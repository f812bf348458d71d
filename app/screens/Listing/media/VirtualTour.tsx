import View3d from 'lucide-react-native/icons/rotate-3d';
import { WebPage } from '@/app/components';
import { EmptyStateNotice } from '@/app/components/lists';
import { openUrl } from '@/app/core/helpers';
import { settings } from '@/app/core/settings';
import { isTourLinkOnDomain } from '@/app/domain';
import { strings } from '@/app/texts';
import { Loader, useIsTabVisible } from '@/ui-kit';

const isTour = (address: string) => isTourLinkOnDomain(settings.virtualTourDomain, address);

/**
 * Shows a listing's virtual tour. The advertiser can enter any URL, so the app only embeds pages of the tour
 * provider, and only loads them when their tab is open. Other URLs open in the browser.
 */
export function VirtualTour({ url }: { url: string }) {
  const isShown = useIsTabVisible();
  const title = strings('virtual_tour');
  if (!isTour(url)) return <EmptyStateNotice icon={View3d} action={{ title, onPress: () => openUrl(url) }} />;
  return isShown && <WebPage uri={url} title={title} shouldOpenInside={isTour} loader={<Loader overlay />} />;
}
