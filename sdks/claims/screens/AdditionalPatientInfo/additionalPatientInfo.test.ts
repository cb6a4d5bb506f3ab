/*
 * Checks the rules behind the additional patient step without drawing it: which insurance fields
 * each type requires, what is sent to the profile, when a draft is asked for its service, and what
 * the vendor receives.
 */
import { Claims, Profile } from '@core/models';

import { getAdditionalInsuranceFormSchema, toInsuranceRequest } from './insuranceForm';
import { needsServiceDetails, routeToVendor } from './missingFields';

const Type = Profile.AdditionInsuranceType;
/**
 * Fills the three fields that every type asks for, so the cases below list only what a type needs
 * beyond them. For Medicare that is nothing, so parsing succeeds and the missing error becomes an
 * empty list.
 */
const holder = { subscriberDateOfBirth: '03/15/1980', subscriberId: 'A1', subscriberName: 'Daniel Alvarez' };
const policy = ['carrierName', 'policyId', 'policyStartDate'];

test.each([
  [Type.MEDICARE, []],
  [Type.ADDITIONAL_INSURANCE, [...policy, 'policyType']],
  [Type.EXPECTING_PARENT, ['whoOnPlanPregnantName', 'whoOnPlanPregnantDOB', 'subscriberRelationship', ...policy]],
])('besides its holder, insurance of type %s needs %j', (insuranceType, fields) => {
  const { error } = getAdditionalInsuranceFormSchema({ required: 'Required' }).safeParse({ ...holder, insuranceType });
  expect(error?.issues.flatMap(({ path }) => path) ?? []).toEqual(fields);
});

test('what was typed for another type of insurance is not sent', () => {
  expect(toInsuranceRequest({ ...holder, carrierName: 'Harbor', insuranceType: Type.MEDICARE })).toEqual({
    ...holder,
    insuranceType: Type.MEDICARE,
    isNewInsurance: true,
    subscriberDateOfBirth: '1980-03-15',
  });
});

// The status is the same harmless one in each case, so only the amounts decide. The line that
// routeToVendor makes bills 0 and still counts as empty, which keeps the questions open when the
// member returns.
test.each([
  ['nothing that can be claimed', {}, true],
  ['the answers that were given before', routeToVendor({}, '03/05/2026', 'CA'), true],
  ['a service', { claimDraftDetails: [{ billAmount: 80 }] }, false],
  ['a total', { totalAmount: 80 }, false],
])('a saved draft with %s is asked for its service: %s', (_name, content, asks) => {
  expect(needsServiceDetails({ ...content, status: Claims.ClaimDraftStatusCode.INITIAL_SUBMISSION })).toBe(asks);
});

test('a bill with missing fields goes to the vendor as one empty line, unless it is a facility’s', () => {
  const draft = { providerData: { name: 'Clinic' }, status: Claims.ClaimDraftStatusCode.MANDATORY_FIELDS_MISSING };
  expect(needsServiceDetails(draft)).toBe(true);
  expect(needsServiceDetails({ ...draft, extractDataFlags: { facilityClaimIndicator: true } })).toBe(false);

  // The line is compared separately because its dates are objects, of which only the ISO day
  // matters. The provider's name is gone from the rest, since routeToVendor replaces the provider
  // data instead of merging it.
  const { claimDraftDetails, ...routed } = routeToVendor(draft, '03/05/2026', 'CA');
  expect(routed).toEqual({
    forceRouteToVendor: true,
    providerData: { address: { state: 'CA' } },
    status: draft.status,
  });
  expect(claimDraftDetails?.map((line) => [line.billAmount, line.toDate?.toISODate()])).toEqual([[0, '2026-03-05']]);
});
