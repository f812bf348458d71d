import type { Document } from '@/contract/document';

export const getProfessionalPhotographyConfigurationsQuery = /* GraphQL */ `
query getProfessionalPhotographyConfigurations($id: Int!) {
  ProfessionalPhotography {
    getConfigurations(listing_id: $id) {
      enabled price examples transaction_type texts support_user_ids
    }
  }
}` as Document<'getProfessionalPhotographyConfigurationsQuery'>;

export const createProfessionalPhotographyRequestMutation = /* GraphQL */ `
mutation createProfessionalPhotographyRequest($data: professionalPhotographyInput!) {
  ProfessionalPhotography { create(data: $data) { id } }
}` as Document<'createProfessionalPhotographyRequestMutation'>;

export const getVirtualTourConfigurationsQuery = /* GraphQL */ `
query getVirtualTourConfigurations($id: Int!) {
  VirtualTours {
    getConfigurations(listing_id: $id) {
      enabled meter_price example_link transaction_type texts support_user_ids
    }
  }
}` as Document<'getVirtualTourConfigurationsQuery'>;

export const createVirtualTourRequestMutation = /* GraphQL */ `
mutation createVirtualTour($data: virtualTourInput!) {
  VirtualTours { create(data: $data) { id } }
}` as Document<'createVirtualTourRequestMutation'>;

export const getVirtualTourGetAreaAndPriceQuery = /* GraphQL */ `
query getVirtualTourGetAreaAndPrice($land_area: Float!, $floors: Int!) {
  VirtualTours { getAreaAndPrice(land_area: $land_area, floors: $floors) { price } }
}` as Document<'getVirtualTourGetAreaAndPriceQuery'>;

export const GET_VIRTUAL_TOURS_CITIES = /* GraphQL */ `
query {
  Info { virtualToursCities }
}` as Document<'GET_VIRTUAL_TOURS_CITIES'>;
