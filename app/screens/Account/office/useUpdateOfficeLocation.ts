import { useState } from 'react';
import { fetchUser, updateOfficeLocation } from '@/app/api/users';
import { useSubmit } from '@/app/components';
import { useDevicePosition } from '@/app/components/map';
import { appConfig, type MapRegion } from '@/app/core/config';
import { createRegionAround } from '@/app/core/helpers';
import { appStore } from '@/app/core/store';
import { updateUser, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

interface Point {
  lat: number;
  lng: number;
}

const ZOOM = 11;

const getRegionAround = (point: Point, span: number): MapRegion => ({
  ...createRegionAround(point, span),
  zoom: ZOOM,
});

async function reloadUser() {
  const user = await fetchUser();
  if (user) appStore.dispatch(updateUser({ user }));
}

export function useUpdateOfficeLocation() {
  const { officeLocation } = useUser();
  const { fetchPosition, ignoreLatePosition } = useDevicePosition();
  const [region, setRegion] = useState(() => {
    const { latitude, longitude } = appConfig.map.lastRegion;
    return getRegionAround(officeLocation ?? { lat: latitude, lng: longitude }, 0.2);
  });

  const { submit: updateLocation, isPending } = useSubmit('updateOfficeLocation', async (point: Point) => {
    await updateOfficeLocation(point);
    toast({ body: strings('office_location_updated_successfully') });
    await reloadUser();
  });

  async function getCurrentRegion() {
    const position = await fetchPosition();
    if (!position) return undefined;
    const currentRegion = getRegionAround(position, 0.02);
    setRegion(currentRegion);
    return currentRegion;
  }

  return { updateLocation, isPending, region, setRegion, getCurrentRegion, ignoreLatePosition };
}
