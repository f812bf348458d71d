import { useQuery } from '@tanstack/react-query';
import { useConfigurations } from '@/app/api/info';
import { type FinancingTexts, getGenericLoanText } from '@/app/api/listing';
import { showIdentityRequiredDialog } from '@/app/components/auth/identity';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';

const PARTNER_APPLICATION = 'ZUVIVORE';

/**
 * Returns a function that opens the loan application. Users who must first sign in or verify their identity
 * come back to the listing and press again.
 */
export function useOpenLoanApplication(listing: ShownListing, onSignedInPress?: () => void) {
  const { navigate } = useAppNavigation();
  const { user, isIamVerified } = useUser();
  const { genericLoanApplication } = useConfigurations();

  return () => {
    if (!user) return navigate('LoginScreen', { returnToListing: listing });
    onSignedInPress?.();
    if (isIamVerified) {
      const isPartner = genericLoanApplication === PARTNER_APPLICATION;
      return navigate(isPartner ? 'GenericLoanWebViewScreen' : 'GenericLoanCalculatorScreen', { listing });
    }
    // Needs no params: after the identity check, the user returns to the listing screen that is still open.
    showIdentityRequiredDialog({ returnTo: 'ListingScreen' });
  };
}

export function useLoanTexts() {
  const { data, isLoading } = useQuery({ queryKey: ['getGenericLoanText'], queryFn: getGenericLoanText });
  const textOf = (key: keyof FinancingTexts) => data?.financing_texts?.[key]?.[appConfig.lang] ?? '';
  return { isLoading, textOf };
}
