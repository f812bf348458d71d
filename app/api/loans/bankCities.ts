import { queryOptions } from '@tanstack/react-query';
import { appConfig } from '@/app/core/config';
import { createListParser, createObjectParser, parseNumber, parseString } from '@/app/core/parsers';
import { apiRequest } from '@/app/core/request';

/** A city with the id that the banks use. The app's own cities have other ids. */
interface BankCity {
  id: number;
  city_ar: string;
  city_en: string;
}

const parseBankCities = createListParser(
  createObjectParser<BankCity>({ id: parseNumber, city_ar: parseString, city_en: parseString }),
);

async function getCities() {
  const url = `${appConfig.s3Assets}/files/ALINMA_CITIES.json`;
  const cities = parseBankCities(await apiRequest({ url, method: 'GET' }));
  if (!cities) throw new Error('The file contains no cities');
  return cities;
}

export const bankCitiesQuery = queryOptions({ queryKey: ['getBankCities'], queryFn: getCities });
