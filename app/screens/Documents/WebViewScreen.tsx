import { AppLayout, WebPage } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';

export function WebViewScreen() {
  const { title, uri } = useAppRoute<'WebViewScreen'>().params;
  return (
    <AppLayout headerText={title}>
      <WebPage uri={uri} title={title} />
    </AppLayout>
  );
}
