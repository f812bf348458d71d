import { useEffect } from 'react';
import { useIsFormSubmitting } from '@/app/components';
import { FormStep, useForm } from '@/app/components/form';
import { geoCodeQuery, LocationInput, useGeoCode, usePinnedRegion } from '@/app/components/places';
import type { MapRegion } from '@/app/core/config';
import { isInsideSaudi } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute, useIsCurrentScreen } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { RefusedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

const pointOf = ({ latitude, longitude }: MapRegion) => ({ latitude, longitude, fetchStc: false });

const findPlace = (region: MapRegion) => queryClient.fetchQuery(geoCodeQuery(pointOf(region)));

function useTellOutside(region: MapRegion | null) {
  const isOutside = region !== null && !isInsideSaudi(region.latitude, region.longitude);
  useEffect(() => {
    if (isOutside) toast({ type: 'info', body: strings('select_location_inside_saudi') });
  }, [isOutside]);
}

export function AppraisalFormThirdScreen() {
  const { navigate } = useAppNavigation();
  const { request } = useAppRoute<'AppraisalFormThirdScreen'>().params;
  const isCurrentScreen = useIsCurrentScreen();
  const { region, input, rest } = usePinnedRegion();
  useTellOutside(region);
  // Asked while the user still looks: mostly the place is known by the time of the press.
  useGeoCode(region ? pointOf(region) : {});

  const form = useForm({
    key: 'submitAppraisalThirdForm',
    defaultValues: {},
    submit: async () => {
      let location: MapRegion | null;
      let found: Awaited<ReturnType<typeof findPlace>> | null;
      do {
        location = await rest();
        found = location && (await findPlace(location));
        // The user may have moved the map meanwhile.
      } while ((await rest()) !== location);
      if (!isCurrentScreen()) return;
      const { city_id: cityId, district_id: districtId } = found?.geoCode ?? {};
      if (!location || !cityId || !districtId) throw new RefusedError(strings('ad_location_unknown'));
      navigate('AppraisalFormFourthScreen', { request: { ...request, location, cityId, districtId } });
    },
  });

  return (
    <FormStep
      form={form}
      disableNext={useIsFormSubmitting('newAppraisal')}
      title={strings('appraisal_step_3')}
      progress={[3, 4]}
      frameLayout
      contentContainerStyle={null}
    >
      <LocationInput {...input} containerStyle={{ flex: 1 }} />
    </FormStep>
  );
}
