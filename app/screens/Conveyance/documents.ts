import type { Document } from '@/contract/document';

export const GET_DESCRIPTION = /* GraphQL */ `
query {
  ListingTitling { getDescription { description fees transaction_type confirmation } }
}` as Document<'GET_DESCRIPTION'>;

export const CREATE_TITLING_REQUEST = /* GraphQL */ `
mutation createListingTitling($request: TitlingRequestInput!) {
  ListingTitling { createRequest(request: $request) { id } }
}` as Document<'CREATE_TITLING_REQUEST'>;
