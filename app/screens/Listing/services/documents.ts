import type { Document } from '@/contract/document';

export const GET_SURVEY_SERVICE_CITIES = /* GraphQL */ `
query getSurveyingServiceCities {
  Info { surveying_services { cities } }
}` as Document<'GET_SURVEY_SERVICE_CITIES'>;
