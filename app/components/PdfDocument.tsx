import { strings } from '@/app/texts';
import { PdfView } from '@/platform/pdf';
import { spacing, TarvikText } from '@/ui-kit';

export function PdfDocument({ uri, title }: { uri: string; title: string }) {
  const fallback = (
    <TarvikText textAlign="center" customStyle={spacing.p6}>
      {strings('network_error')}
    </TarvikText>
  );
  return <PdfView uri={uri} title={title} fallback={fallback} />;
}
