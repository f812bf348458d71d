import Camera from 'lucide-react-native/icons/camera';
import FileKey from 'lucide-react-native/icons/file-key';
import Handshake from 'lucide-react-native/icons/handshake';
import { useCategories } from '@/app/api/categories';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { ServiceTile } from './ServiceTile';

export function PhotographyButton({ listing }: { listing: ShownListing }) {
  const { navigate } = useAppNavigation();
  return (
    <ServiceTile
      title="photography_services_button"
      icon={Camera}
      onPress={() => navigate('PhotographyServicesScreen', { listing })}
    />
  );
}

/**
 * Opens the transfer of the title deed. Hidden for rentals, because renting doesn't change the title deed.
 */
export function TitleDeedTransferButton({ listing }: { listing: ShownListing }) {
  const { navigate } = useAppNavigation();
  const { isCategoryForSale } = useCategories();
  if (!isCategoryForSale(listing.category)) return null;
  return (
    <ServiceTile title="listing_titling" icon={FileKey} onPress={() => navigate('ListingTitlingScreen')} />
  );
}

export function AgreementsButton({ listing }: { listing: ShownListing }) {
  const { navigate } = useAppNavigation();
  return (
    <ServiceTile
      title="agent_verification_agreement"
      icon={Handshake}
      onPress={() => navigate('ContractDocumentationScreen', { listing })}
    />
  );
}
