import Share from 'lucide-react-native/icons/share-2';
import { AppLayout } from '@/app/components';
import { PdfDocument } from '@/app/components/PdfDocument';
import { share } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, TopAppBar } from '@/ui-kit';

export function PdfViewerScreen() {
  const { title, uri } = useAppRoute<'PdfViewerScreen'>().params;
  const shareButton = (
    <BaseTarvikPressable
      accessibilityRole="button"
      accessibilityLabel={strings('share')}
      onPress={() => share({ title, message: uri })}
    >
      <Share size={20} color={colors.PRIMARY_05} />
    </BaseTarvikPressable>
  );
  return (
    <AppLayout customHeader={<TopAppBar text={title} right={shareButton} />}>
      <PdfDocument uri={uri} title={title} />
    </AppLayout>
  );
}
