import { signInFirst, WebHandover } from '@/app/components/auth';
import { resetToMap } from '@/app/core/navigation';
import { FEATURING_PAGE } from './services/featuringPage';

export const RedirectToWebScreen = signInFirst(() => (
  <WebHandover page={FEATURING_PAGE} leave={resetToMap} />
));
