/*
 * Sample claim draft for the mocked endpoints: one patient, one provider and three billed lines
 * that share a single visit. Dates are counted back from today through `daysAgo`, so the visit
 * stays nine days old whenever the mocks load. The patient comes from the shared `patient` mock,
 * which keeps the draft in step with the other claims data.
 */
import { Claims } from '@core/models';

import type { ClaimDraftDto } from '../services/wire/draft';
import { daysAgo, patient } from './claims';

/**
 * Spread into each claim line before the line's own fields, so a line could override any of these.
 */
const visit = {
  diagnosisPartner: '1',
  fromDate: daysAgo(9),
  placeOfServiceCode: '11',
  toDate: daysAgo(9),
  unitOfOccurance: '1',
};

/**
 * `totalAmount` is typed by hand and must stay the sum of the lines: 180 + 45.5 + 20 = 245.5.
 */
export const draft: ClaimDraftDto = {
  claimHeader: { dateOfService: daysAgo(9), totalAmount: 245.5 },
  claimLine: [
    { ...visit, billAmount: 180, id: 'line-1', lineNumber: '1', modifierCode: '25', procedureCode: '99213' },
    { ...visit, billAmount: 45.5, id: 'line-2', lineNumber: '2', procedureCode: '87880' },
    { ...visit, billAmount: 20, id: 'line-3', lineNumber: '3', procedureCode: '36415' },
  ],
  createdDate: daysAgo(0),
  diagnosisArea: { diagnosisCodes: [{ diagnosisCode: 'J02.9', isExpired: false }] },
  documentType: Claims.OnlineClaimType.MEDICAL,
  extractDataFlags: {},
  memberInfo: {
    healthCareID: 'QVA100200300',
    patientDob: patient.dob,
    patientFirstName: patient.firstNm,
    patientLastName: patient.lastNm,
    patientMbrUid: patient.mbrUid,
  },
  providerData: {
    city: 'Sacramento',
    npi: '1457382910',
    providerName: 'Riverbend Urgent Care',
    stateCode: 'CA',
    streetAddress: '220 Marina Way',
    taxID: '941234567',
    zipCode: '95816',
  },
  status: Claims.ClaimDraftStatusCode.MEMBER_SUBMISSION,
  submissionId: 'S100001',
  updatedDate: daysAgo(0),
};
