import { AppLayout } from '@/app/components';
import { PdfDocument } from '@/app/components/PdfDocument';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';

function Guide({ title, file }: { title: string; file: string }) {
  return (
    <AppLayout headerText={title}>
      <PdfDocument uri={`${appConfig.s3Assets}/${file}`} title={title} />
    </AppLayout>
  );
}

export const TarvikServicesPDFScreen = () => (
  <Guide title={strings('tarvik_app_services')} file="TARVIK_Services.pdf" />
);

export const TarvikFAQScreen = () => <Guide title={strings('tarvik_app_guide')} file="FAQ.pdf" />;
