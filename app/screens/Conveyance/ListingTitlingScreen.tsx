import { useQuery } from '@tanstack/react-query';
import { AppLayout } from '@/app/components';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, FormLayout, Loader, TarvikText } from '@/ui-kit';
import { getDescription } from './operations';
import { parseTitlingServiceInfo } from './parseTitlingServiceInfo';

export function ListingTitlingScreen() {
  const { goBack, navigate } = useAppNavigation();
  const request = useQuery({
    queryKey: ['getDescription'],
    queryFn: async () => parseTitlingServiceInfo(await getDescription()),
  });
  const { data: info } = request;

  if (!info) {
    return (
      <AppLayout headerText={strings('listing_titling')} backgroundColor={colors.GRAY_01}>
        <LoadingOrError
          request={toRequestState(request, 'page_not_loaded')}
          placeholder={<Loader overlay />}
        />
      </AppLayout>
    );
  }
  return (
    <FormLayout
      headerText={strings('listing_titling')}
      progress={{ currentPage: 0, totalPages: 1 }}
      backText={strings('back')}
      nextText={strings('next')}
      onPrev={goBack}
      onNext={() => navigate('RequestListingTitlingFormScreen', { info })}
      contentContainerStyle={{ padding: 16, gap: 8 }}
    >
      <TarvikText>{info.description}</TarvikText>
      <TarvikText
        color={colors.BLUE_07}
        containerStyle={{ marginTop: 16 }}
      >{`${strings('steps')} :`}</TarvikText>
      {info.steps.map((step) => (
        <TarvikText key={step}>{step}</TarvikText>
      ))}
    </FormLayout>
  );
}
