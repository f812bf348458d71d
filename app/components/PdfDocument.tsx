import { strings } from '@/app/texts';
import { PdfView } from '@/platform/pdf';
import { layout, Spinner, spacing, TarvikText } from '@/ui-kit';

export function PdfDocument({ uri, title }: { uri: string; title: string }) {
  const fallback = (
    <TarvikText textAlign="center" customStyle={spacing.p6}>
      {strings('network_error')}
    </TarvikText>
  );
  return <PdfView uri={uri} title={title} loader={<Spinner style={layout.flex1} />} fallback={fallback} />;
}
