import { queryOptions } from '@tanstack/react-query';
import { appConfig } from '@/app/core/config';
import { apiRequest } from '@/app/core/request';
import { aNumber, aText, listOf, recordWith } from '@/app/core/shapes';

/** A city as the banks number it. The app's own list has other numbers. */
interface BankCity {
  id: number;
  city_ar: string;
  city_en: string;
}

const aCityList = listOf(recordWith<BankCity>({ id: aNumber, city_ar: aText, city_en: aText }));

async function getCities() {
  const url = `${appConfig.s3Assets}/files/ALINMA_CITIES.json`;
  const cities = aCityList(await apiRequest({ url, method: 'GET' }));
  if (!cities) throw new Error('The file holds no cities');
  return cities;
}

export const bankCitiesQuery = queryOptions({ queryKey: ['getBankCities'], queryFn: getCities });
