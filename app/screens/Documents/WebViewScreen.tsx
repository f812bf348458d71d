import { AppLayout } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { WebView } from '@/platform/web';

export function WebViewScreen() {
  const { title, uri } = useAppRoute<'WebViewScreen'>().params;
  return (
    <AppLayout headerText={title}>
      <WebView uri={uri} title={title} />
    </AppLayout>
  );
}
