import { WebHandover } from '@/app/components/auth';
import { useAppNavigation } from '@/app/core/navigation';
import { FEATURING_PAGE } from './services/featuringPage';

export function RedirectToWebScreen() {
  const { resetToMap } = useAppNavigation();
  return <WebHandover page={FEATURING_PAGE} leave={resetToMap} />;
}
