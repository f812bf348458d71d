import { AppLayout } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';

export function PlannedScreen() {
  const { name } = useAppRoute();
  return <AppLayout headerText={name} />;
}
