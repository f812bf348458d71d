import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';

export function useOpenVatCertificate() {
  const { navigate } = useAppNavigation();
  return () => navigate('PdfViewerScreen', { title: strings('tarvik_vat_title'), uri: appConfig.vatUrl });
}
