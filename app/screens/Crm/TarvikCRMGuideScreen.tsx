import { AppLayout, WebPage } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { settings } from '@/app/core/settings';
import { strings } from '@/app/texts';

export function TarvikCRMGuideScreen() {
  const title = strings('tarvik_app_crm_guide');
  // Don't URL-encode the document's address: the document viewer expects it unencoded.
  const document = `embedded=true&url=${appConfig.s3Assets}/CRM.pdf`;
  return (
    <AppLayout headerText={title}>
      <WebPage title={title} uri={`${settings.documentViewerUrl}/viewerng/viewer?${document}`} />
    </AppLayout>
  );
}
