import type { MapRegion } from '@/app/core/config';
import type { NewAppraisal } from './operations';

export const steps = [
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
  /** Years and square metres, as they were typed. */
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
