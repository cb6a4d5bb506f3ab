/*
 * Defines the values of the insurance form, the fields that each type of insurance requires, and
 * the request made from them. INSURANCE_FIELDS is the shared source: the form draws from it, the
 * schema validates by it and the request copies by it, so a field added there takes effect in all
 * three.
 */
import { z } from 'zod';

import { Profile } from '@core/models';
import type { AdditionalInsurance } from '@sdks/profile/contract';

import { toIsoDate } from '../../utils/format';

const Type = Profile.AdditionInsuranceType;

/**
 * Optional here because what is required depends on the type. Trimming turns an entry of spaces
 * into an empty string, which the check by type then refuses.
 */
const text = z.string().trim().optional();
const insuranceSchema = z.object({
  carrierName: text,
  insuranceType: z.enum(Type),
  policyId: text,
  policyStartDate: text,
  policyType: text,
  subscriberDateOfBirth: text,
  subscriberId: text,
  subscriberName: text,
  subscriberRelationship: text,
  whoOnPlanPregnantDOB: text,
  whoOnPlanPregnantName: text,
});

export type InsuranceValues = z.input<typeof insuranceSchema>;
export type InsuranceField = Exclude<keyof InsuranceValues, 'insuranceType'>;

const HOLDER = ['subscriberName', 'subscriberDateOfBirth', 'subscriberId'] as const;
const POLICY = ['carrierName', 'policyId', 'policyStartDate'] as const;

/** What the form asks for each type, in order. All of it is required. */
export const INSURANCE_FIELDS: Record<Profile.AdditionInsuranceType, readonly InsuranceField[]> = {
  [Type.ADDITIONAL_INSURANCE]: [...HOLDER, ...POLICY, 'policyType'],
  [Type.EXPECTING_PARENT]: [
    'whoOnPlanPregnantName',
    'whoOnPlanPregnantDOB',
    ...HOLDER,
    'subscriberRelationship',
    ...POLICY,
  ],
  [Type.MEDICARE]: HOLDER,
};

export const isDateField = (name: InsuranceField) =>
  name === 'policyStartDate' || name === 'subscriberDateOfBirth' || name === 'whoOnPlanPregnantDOB';

export function getAdditionalInsuranceFormSchema({ required }: { required: string }) {
  // An expecting parent with only the holder's three fields filled in gets six issues, each under
  // the path of its own field so that the message appears there.
  return insuranceSchema.superRefine((values, context) => {
    for (const name of INSURANCE_FIELDS[values.insuranceType]) {
      if (!values[name]) context.addIssue({ code: 'custom', message: required, path: [name] });
    }
  });
}

/** Leaves out what was typed for another type, and writes the dates as the profile holds them. */
export function toInsuranceRequest(insurance: AdditionalInsurance): AdditionalInsurance {
  const request: AdditionalInsurance = { insuranceType: insurance.insuranceType, isNewInsurance: true };
  for (const name of INSURANCE_FIELDS[insurance.insuranceType]) {
    // Dates change from the form's notation to ISO, such as 03/15/1980 to 1980-03-15. Other fields
    // are copied as they are.
    request[name] = isDateField(name) ? toIsoDate(insurance[name] ?? '') : insurance[name];
  }
  return request;
}
