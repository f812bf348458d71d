import type { Document } from '@/contract/document';

export const CREATE_SURVEYING_REQUEST = /* GraphQL */ `
mutation createSurveyingRequest($request: SurveyingRequestInput!) {
  Surveying {
    createRequest(request: $request) {
      id user_name national_id deed_id phone service status reviewed_by deed_img location createdAt
    }
  }
}` as Document<'CREATE_SURVEYING_REQUEST'>;

export const GET_INFO = /* GraphQL */ `
query {
  Info {
    surveying_services {
      title_ar title_en vendor_logo cities cities_note
      services { code icon_svg icon_png ar en desc_ar desc_en }
    }
  }
}` as Document<'GET_INFO'>;
