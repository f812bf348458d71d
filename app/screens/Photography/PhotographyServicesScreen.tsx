import { useQuery } from '@tanstack/react-query';
import Camera from 'lucide-react-native/icons/camera';
import Rotate3d from 'lucide-react-native/icons/rotate-3d';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, ChoiceTile, SubmitButton } from '@/app/components';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, Loader, TarvikText } from '@/ui-kit';
import { getVirtualTourConfigurations, getVirtualToursCities } from './operations';
import { ServiceDescription } from './ServiceDescription';
import { usePhotographyPriceQueryOptions } from './usePhotographyPriceQueryOptions';

export function PhotographyServicesScreen() {
  const { listing } = useAppRoute<'PhotographyServicesScreen'>().params;
  const { navigate } = useAppNavigation();
  const [chosen, setChosen] = useState<'virtual_tour' | 'photography'>();
  const photography = useQuery(usePhotographyPriceQueryOptions(listing.id));
  const tour = useSignedInQuery({
    queryKey: ['getVirtualTourConfigurations', listing.id],
    queryFn: () => getVirtualTourConfigurations({ id: listing.id }),
  });
  const { data: cities } = useQuery({ queryKey: ['getVirtualToursCities'], queryFn: getVirtualToursCities });

  const professionalPhotography = photography.data;
  const virtualTour = tour.data;
  const isCityServed = Boolean(listing.city_id && cities?.includes(listing.city_id));

  function openOrderForm() {
    if (chosen === 'virtual_tour' && virtualTour) navigate('VirtualTourScreen', { listing, virtualTour });
    if (chosen === 'photography' && professionalPhotography) {
      navigate('ProfessionalPhotographyScreen', { listing, professionalPhotography });
    }
  }

  return (
    <AppLayout headerText={strings('photography_services')} backgroundColor={colors.GRAY_01}>
      {virtualTour && professionalPhotography ? (
        <>
          <ScrollView contentContainerStyle={styles.page}>
            <TarvikText>{strings('photography_service_promotion')}</TarvikText>
            <View style={styles.offers}>
              {virtualTour.enabled && isCityServed && (
                <ChoiceTile
                  icon={Rotate3d}
                  title={strings('photography_services_virtual_tour')}
                  isChosen={chosen === 'virtual_tour'}
                  onPress={() => setChosen('virtual_tour')}
                />
              )}
              {professionalPhotography.enabled && (
                <ChoiceTile
                  icon={Camera}
                  title={strings('photography_services_professional_photography')}
                  isChosen={chosen === 'photography'}
                  onPress={() => setChosen('photography')}
                />
              )}
            </View>
            {chosen === 'virtual_tour' && (
              <ServiceDescription
                title={strings('photography_services_virtual_tour')}
                texts={virtualTour.texts}
                onExample={
                  virtualTour.example_link
                    ? () =>
                        navigate('WebViewScreen', {
                          title: strings('photography_services_virtual_tour'),
                          uri: virtualTour.example_link ?? '',
                        })
                    : undefined
                }
              />
            )}
            {chosen === 'photography' && (
              <ServiceDescription
                title={strings('photography_services_professional_photography')}
                texts={professionalPhotography.texts}
                onExample={() =>
                  navigate('ImagesScreen', {
                    title: strings('images'),
                    images: professionalPhotography.examples ?? [],
                  })
                }
              />
            )}
          </ScrollView>
          <SubmitButton
            title={strings('photography_services_request')}
            disabled={!chosen}
            onPress={openOrderForm}
          />
        </>
      ) : (
        <LoadingOrError
          request={toRequestState(virtualTour ? photography : tour, 'prices_not_loaded')}
          placeholder={<Loader overlay />}
        />
      )}
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  offers: { flexDirection: 'row', gap: 12 },
});
