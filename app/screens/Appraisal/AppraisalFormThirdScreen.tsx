import { useEffect } from 'react';
import { useIsCurrentFormSubmitting } from '@/app/components';
import { FormStep, useForm } from '@/app/components/form';
import { geoCodeQuery, LocationInput, useGeoCode, useLocationInputValue } from '@/app/components/places';
import type { MapRegion } from '@/app/core/config';
import { isInsideSaudi } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute, useGetIsCurrentScreen } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { MutationFailedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

const getGeoCodeParams = ({ latitude, longitude }: MapRegion) => ({ latitude, longitude, fetchStc: false });
const fetchPlace = (region: MapRegion) => queryClient.fetchQuery(geoCodeQuery(getGeoCodeParams(region)));

function useWarnOutsideSaudi(region: MapRegion | null) {
  const isOutside = region !== null && !isInsideSaudi(region.latitude, region.longitude);
  useEffect(() => {
    if (isOutside) toast({ type: 'info', body: strings('select_location_inside_saudi') });
  }, [isOutside]);
}

export function AppraisalFormThirdScreen() {
  const { navigate } = useAppNavigation();
  const { request } = useAppRoute<'AppraisalFormThirdScreen'>().params;
  const isCurrentScreen = useGetIsCurrentScreen();
  const { region, input, getSettledRegion } = useLocationInputValue();
  useWarnOutsideSaudi(region);
  // Loads the city and district while the user looks at the map,
  // so that they are usually known before "Next" is pressed.
  useGeoCode(region ? getGeoCodeParams(region) : {});

  const form = useForm({
    key: 'submitAppraisalThirdForm',
    defaultValues: {},
    submit: async () => {
      let location: MapRegion | null;
      let place: Awaited<ReturnType<typeof fetchPlace>> | null;
      do {
        location = await getSettledRegion();
        place = location && (await fetchPlace(location));
        // Repeats if "My location" has moved the map during the request.
      } while ((await getSettledRegion()) !== location);
      if (!isCurrentScreen()) return;
      const { city_id: cityId, district_id: districtId } = place?.geoCode ?? {};
      if (!location || !cityId || !districtId) throw new MutationFailedError(strings('ad_location_unknown'));
      navigate('AppraisalFormFourthScreen', { request: { ...request, location, cityId, districtId } });
    },
  });

  return (
    <FormStep
      form={form}
      disableNext={useIsCurrentFormSubmitting('newAppraisal')}
      title={strings('appraisal_step_3')}
      progress={[3, 4]}
      frameLayout
      contentContainerStyle={null}
    >
      <LocationInput {...input} containerStyle={{ flex: 1 }} />
    </FormStep>
  );
}
