import { AppLayout } from '@/app/components';
import { share } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { PdfView } from '@/platform/pdf';
import { BaseTarvikPressable, colors, TarvikIcon, TopAppBar } from '@/ui-kit';

export function PdfViewerScreen() {
  const { title, uri } = useAppRoute<'PdfViewerScreen'>().params;
  const shareButton = (
    <BaseTarvikPressable
      accessibilityRole="button"
      accessibilityLabel={strings('share')}
      onPress={() => share({ title, message: uri })}
    >
      <TarvikIcon name="share" size={20} color={colors.PRIMARY_05} />
    </BaseTarvikPressable>
  );
  return (
    <AppLayout customHeader={<TopAppBar text={title} right={shareButton} />}>
      <PdfView uri={uri} title={title} />
    </AppLayout>
  );
}
