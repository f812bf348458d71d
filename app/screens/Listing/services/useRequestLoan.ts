import { useQuery } from '@tanstack/react-query';
import { useConfigurations } from '@/app/api/info';
import { type FinancingTexts, getGenericLoanText } from '@/app/api/listing';
import { askForIdentity } from '@/app/components/auth/identity';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';

const PARTNER_APPLICATION = 'ZUVIVORE';

/** Leads to the loan partner of the server's choice, past sign-in and identity check. */
export function useRequestLoan(listing: ShownListing, onRequested?: () => void) {
  const { navigate } = useAppNavigation();
  const { user, isIamVerified } = useUser();
  const { genericLoanApplication } = useConfigurations();

  return () => {
    if (!user) return navigate('LoginScreen', { returnToListing: listing });
    onRequested?.();
    if (isIamVerified) {
      const isPartner = genericLoanApplication === PARTNER_APPLICATION;
      return navigate(isPartner ? 'GenericLoanWebViewScreen' : 'GenericLoanCalculatorScreen', { listing });
    }
    // The listing's own page waits below the identity check, with all that it was opened with.
    askForIdentity({ returnTo: 'ListingScreen' });
  };
}

export function useLoanTexts() {
  const { data, isLoading } = useQuery({ queryKey: ['getGenericLoanText'], queryFn: getGenericLoanText });
  const textOf = (key: keyof FinancingTexts) => data?.financing_texts?.[key]?.[appConfig.lang] ?? '';
  return { isLoading, textOf };
}
