import type { MapRegion } from '@/app/core/config';
import type { NewAppraisal } from './operations';

export const appraisalSteps = [
  'AppraisalFormFirstScreen',
  'AppraisalFormSecondScreen',
  'AppraisalFormThirdScreen',
  'AppraisalFormFourthScreen',
] as const;

export interface Requester {
  name: string;
  phone: string;
  email: string;
  address: string;
  purpose: NewAppraisal['purpose'];
  purposeText: string;
}

export interface Property {
  description: string;
  directedTo: string;
  /** `age` is in years, `area` in square meters. Both are texts, as entered by the user. */
  age: string;
  area: string;
  type: NewAppraisal['property_type'];
  usage: NewAppraisal['property_use'];
}

export interface Place {
  location: MapRegion;
  cityId: number;
  districtId: number;
}
