import { useState } from 'react';
import { fetchUser, updateOfficeLocation } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { appConfig, type MapRegion } from '@/app/core/config';
import { regionAround } from '@/app/core/helpers';
import { appStore } from '@/app/core/store';
import { updateUser, useCurrentLocation, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

interface Point {
  lat: number;
  lng: number;
}

const ZOOM = 11;

const around = (point: Point, span: number): MapRegion => ({ ...regionAround(point, span), zoom: ZOOM });

async function showSavedLocation() {
  const user = await fetchUser();
  if (user) appStore.dispatch(updateUser({ user }));
}

export function useUpdateOfficeLocation() {
  const { officeLocation } = useUser();
  const { fetchLocation } = useCurrentLocation({ askForLocation: true, enabled: false });
  const [region, setRegion] = useState(() => {
    const { latitude, longitude } = appConfig.map.lastRegion;
    return around(officeLocation ?? { lat: latitude, lng: longitude }, 0.2);
  });

  const { submit: updateLocation, isPending } = useSubmit('updateOfficeLocation', async (point: Point) => {
    await updateOfficeLocation(point);
    toast({ body: strings('office_location_updated_successfully') });
    await showSavedLocation();
  });

  async function getCurrentRegion() {
    const { data: position } = await fetchLocation();
    if (!position) return undefined;
    const found = around(position, 0.02);
    setRegion(found);
    return found;
  }

  return { updateLocation, isPending, region, setRegion, getCurrentRegion };
}
