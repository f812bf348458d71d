import { ContinueOnWebsite } from '@/app/components/auth';
import { useAppNavigation } from '@/app/core/navigation';
import { FEATURE_LISTING_PATH } from './services/featureListingPath';

export function RedirectToWebScreen() {
  const { resetToMap } = useAppNavigation();
  return <ContinueOnWebsite pagePath={FEATURE_LISTING_PATH} closeScreen={resetToMap} />;
}
