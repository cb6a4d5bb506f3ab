/*
 * Assembles the canned responses for the claims endpoints, typed against `claimsEndpoints` so that
 * names and shapes follow the real definitions. The responses are grouped under `both`, `tolva`
 * and `commercial`, and the same endpoint may answer differently in two groups. Small fixtures
 * declared first are reused across responses, so one patient, claim, draft and bank account appear
 * wherever they are read back. The objects are shared, not copied, so changing one at run time
 * would show up in each response that holds it.
 */
import {
  AccountStatus,
  AddressType,
  BankAccountTypeCode,
  BankPaymentType,
  Claims,
  PreferenceTypeCode,
  PreferenceValueCode,
} from '@core/models';
import { mocksOf } from '@core/service';

import type { claimsEndpoints } from '../services/endpoints';
import { ValidationStatusEnum } from '../services/types';
import { claimLines, daysAgo, eob, medicalClaim, patient, pdf } from './claims';
import { draft } from './draft';
import { questionsFor } from './questionnaire';

/**
 * One claim list serves both the plain summary endpoint and its `_FED` counterpart.
 */
const summary = { claims: [medicalClaim] };
/**
 * Five submission endpoints return this same receipt. Its id is taken from the draft, so a
 * submitted claim and `GET_CLAIM_DRAFT` agree on the submission.
 */
const submitted = { status: Claims.SubmitClaimAPIStatus.SUCCESS, submissionId: draft.submissionId };
/**
 * `stateCd` is a plain string here. The demographics response spreads this address and then
 * replaces `stateCd` with a `{ code }` object, so its override must stay after the spread.
 */
const address = { addressLineOne: '12 Birch Street', city: 'Sacramento', stateCd: 'CA', zipCd: '95814' };
/**
 * Returned as a single object by `GET_PAYMENT_METHODS` but inside an array by `UPDATE_PREFERENCE`.
 */
const preference = {
  preferenceTypeCd: { code: PreferenceTypeCode.DIGITAL_WALLET },
  preferenceUid: 'preference-1',
  preferenceValueCd: { code: PreferenceValueCode.OPT_IN },
};
/**
 * `confirmAccountNo` also feeds the electronic fund transfer response, so both show the same
 * account.
 */
const account = {
  accountName: 'Dana Rivers',
  accountStatus: AccountStatus.ACTIVE,
  bankAccountType: BankAccountTypeCode.PERSONAL_CHECKING,
  confirmAccountNo: '5501236789',
  disbursementFlag: true,
  paymentType: BankPaymentType.BANKING_ACCOUNT,
  routingNumber: '123456780',
  tokenId: 'token-1',
};

/**
 * The year-to-date figures add up and should be changed together: 210 charged less 70 discount is
 * 140, of which the member owes 25 and 115 is paid, and 70 + 115 gives 185 saved. `GET_CLAIMS_EOB`
 * is the bare `pdf` for `commercial` but wrapped in `content` for `tolva`. `subDate` reorders a
 * hyphenated date, so 2024-03-05 becomes 03/05/2024 before the time is added. The procedure codes
 * accepted include the three billed in the draft.
 */
export const claimsMocks = mocksOf<typeof claimsEndpoints>({
  both: { EMAIL_PENDING_EOB: {}, GET_CLAIMS_SUMMARY: summary },
  tolva: { GET_CLAIM_DETAILS: claimLines, GET_CLAIMS_EOB: { content: pdf } },
  commercial: {
    GET_CLAIMS_SUMMARY_FED: summary,
    GET_CLAIM_DETAILS: { ...medicalClaim, ...claimLines },
    GET_CLAIMS_FINANCIAL_SUMMARY: {
      claims: {
        aggregateAmtYTD: {
          ytdClaimCount: '1',
          ytdCopayAmt: '25.00',
          ytdMbrResponsibilityAmt: '25.00',
          ytdPaidAmt: '115.00',
          ytdPlanDiscountAmt: '70.00',
          ytdPlanSavingsAmt: '185.00',
          ytdTotalChargeAmt: '210.00',
          ytdTotalDiscountedAmt: '140.00',
        },
      },
    },
    GET_TRUE_PATIENT_RESPONSIBILITY: { details: { responsibilityCost: '8.50' } },
    GET_EOB_SUMMARY: { eobs: [eob] },
    GET_CLAIMS_EOB: pdf,

    GET_CLAIMS_MEMBER_DEMOGRAPHICS: {
      address: [
        { ...address, addressTypeCd: { code: AddressType.DEFAULT }, addressUid: 'address-1', stateCd: { code: 'CA' } },
      ],
      emailId: 'dana.rivers@example.com',
      homePhn: '9165550100',
      member: [patient],
    },
    GET_ELECTRONIC_FUND_TRANSFER: {
      address,
      bankInformation: { accountNumber: account.confirmAccountNo },
      EFTStatus: { EFTStatusCode: 'Y' },
      memberInformation: { firstName: patient.firstNm, lastName: patient.lastNm },
    },
    GET_CLAIM_QUESTIONNAIRE: { questions: questionsFor((english) => english, { hasSupplemental: true }) },
    EMAIL_CLAIM_REQUIREMENTS: {},
    SUBMIT_CLAIM_FILES: submitted,
    GET_CLAIM_DRAFT: draft,
    DELETE_CLAIM_DRAFT: {},
    SUBMIT_CLAIM_DRAFT: submitted,
    VALIDATE_DIAGNOSIS_CODE: { validDiagnosisCodes: [{ diagnosisCode: 'J02.9', isExpired: false }] },
    VALIDATE_PROCEDURE_CODE: {
      validProcedureCodes: ['99213', '99214', '87880', '36415'].map((procedureCode) => ({
        isExpired: false,
        procedureCode,
      })),
    },
    VALIDATE_DUPLICATE_CLAIM: { isDuplicateClaim: false },
    GRENDAL_LOOK_UP: { gdSystemIndicator: true },
    SUBMIT_CLAIM: submitted,
    GET_SUPPLEMENTAL_PATIENTS: {
      patients: [
        { dateOfBirth: patient.dob, firstName: patient.firstNm, lastName: patient.lastNm, mbrUid: patient.mbrUid },
      ],
    },
    SUBMIT_SUPPLEMENTAL_CLAIM: submitted,
    SUBMIT_HEALTH_SCREENING: submitted,
    ONLINE_SUBMITTED_CLAIMS: {
      memClaimsInfoLst: [
        {
          claimReport: [
            { claimId: String(medicalClaim.clmId), statusDesc: '<p>We’ve <b>approved</b> this claim.</p>' },
          ],
          claimType: Claims.SubmittedClaimType.MEDICAL,
          dateOfService: daysAgo(12),
          docCntrlNo: 'D100000',
          ...patient,
          objId: 'document-1',
          subDate: `${daysAgo(10).replace(/(\d+)-(\d+)-(\d+)/, '$2/$3/$1')} 09:30:00`,
          submissionId: 'S100000',
          submitterName: 'Dana Rivers',
        },
      ],
    },
    ONLINE_SUBMITTED_CLAIM_PDF: { content: pdf },

    GET_PAYMENT_METHODS: {
      memberPayPaymentMethods: [account],
      memberPreference: preference,
      papercheckAddress: address,
    },
    UPDATE_PAYMENT_METHODS: { memberpayPaymentMethod: account, message: { messageCode: 0 } },
    UPDATE_PREFERENCE: { memberPreference: [preference] },
    VALIDATE_ROUTING_NUMBER: { memberPayException: null, valid: true },
    VALIDATE_BANK_ACCOUNT: { validationStatus: ValidationStatusEnum.VALID },
  },
});
