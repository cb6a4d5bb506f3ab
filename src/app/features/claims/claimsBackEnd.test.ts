/*
 * Exercises the claims and payments services of both lines against a sandbox back end. The tests
 * sign in as sample members with different histories, send bills, drafts and bank accounts, and
 * then read the lists again to see the effect. Several depend on order within the test, since a
 * later read must reflect an earlier submission.
 */
import { DateTime } from 'luxon';

import { Features } from '@core/features';
import { BankPaymentType, Business, Claims, getFinancialSummary, PreferenceValueCode } from '@core/models';
import { defaultContent } from '@sdks/claims/content';
import { ClaimsFeatures } from '@sdks/claims/contract';
import { CommercialClaimsService } from '@sdks/claims/services/CommercialClaimsService';
import { OutOfServiceDateError } from '@sdks/claims/services/errors';
import { PaymentsService } from '@sdks/claims/services/PaymentsService';
import { TolvaClaimsService } from '@sdks/claims/services/TolvaClaimsService';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

const sandbox = sandboxForTests();

/**
 * Builds both services on one context, so they share the session and the state as it stands after
 * login.
 */
async function signIn(username: string, business = Business.COMMERCIAL) {
  const line = connect(sandbox.url, business);
  await line.signIn(username);
  // Read after signing in, because the member's feature flags are taken from this state.
  const state = line.host.state.current;
  const features = new Features(ClaimsFeatures, state.memberContext.featureFlags ?? []);
  const context = {
    content: defaultContent.EN,
    features,
    logger: line.host.logger,
    serviceProvider: line.provider,
    state,
  };
  const Service = business === Business.TOLVA ? TolvaClaimsService : CommercialClaimsService;
  return { claims: new Service(context), payments: new PaymentsService(context) };
}

/** Uploads a sample bill and waits until it has been read. */
async function upload(claims: Awaited<ReturnType<typeof signIn>>['claims'], sample: string) {
  // The sample travels in the file name alone: 'clean' gives bill-clean.pdf, while the uri is the
  // same for each. The first member listed is used as the patient.
  const { members } = await claims.getMemberDemographics();
  const files = [{ fileCopyUri: 'file:///bill.pdf', id: 1, name: `bill-${sample}.pdf` }];
  const { submissionId } = await claims.submitClaimFiles({
    documentType: Claims.OnlineClaimType.MEDICAL,
    files,
    memberDetails: Object.values(members)[0] ?? {},
  });
  // Asks again every 300 ms. A missing draft counts as not ready, just like one still in
  // validation; any other status ends the wait, so the caller also receives drafts that did not
  // validate well.
  for (;;) {
    const draft = await claims.getClaimDraft(submissionId);
    if (draft && draft.status !== Claims.ClaimDraftStatusCode.VALIDATION_IN_PROGRESS) return draft;
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

test.each([
  ['maria.alvarez', Business.COMMERCIAL],
  ['tanya.brooks', Business.TOLVA],
])('every claim of %s adds up, and its EOBs are PDFs', async (username, business) => {
  const { claims } = await signIn(username, business);
  // The summary groups claims by kind; flattening the groups checks them all alike.
  const all = Object.values(await claims.getClaimsSummary()).flat();
  expect(all.length).toBeGreaterThan(5);
  for (const { claimId, financialSummary } of all) {
    const details = await claims.getClaimDetails({ claimNumber: claimId });
    // The listed amounts must agree with those worked out from the claim's details. The match lets
    // the listed summary carry further fields.
    expect(financialSummary).toMatchObject(getFinancialSummary(details) ?? {});
    // An EOB arrives as base64, and a decoded PDF starts with %PDF.
    for (const { uid } of details.eobs ?? [])
      expect(atob(await claims.getClaimEob({ claimId, eobId: uid }))).toMatch(/^%PDF/);
  }
});

test('one member has a thousand claims, their EOBs and a draft to resume', async () => {
  const { claims } = await signIn('devon.pike');
  expect((await claims.getClaimsSummary()).medical).toHaveLength(1000);
  const { eobs } = await claims.getEobSummary({
    eobType: 'Medical',
    serviceEndDate: DateTime.now().toISODate(),
    serviceStartDate: '2000-01-01',
  });
  // Sets drop the repeats, so this asks that both levels occur and no third one does, however many
  // EOBs there are.
  expect(new Set(eobs.map(({ levelType }) => levelType))).toEqual(new Set(['M', 'T']));
  // Without an id the service returns the draft that waits to be resumed.
  expect(await claims.getClaimDraft()).toMatchObject({ status: 'MEMBER_SUBMISSION' });
});

test('a bill becomes a draft, and the draft a listed claim that is a duplicate from then on', async () => {
  const { claims } = await signIn('maria.alvarez');
  // The draft is sent back unedited, so the final and the original are the same object.
  const draft = await upload(claims, 'clean');
  const { submissionId } = await claims.submitClaimDraft({
    finalClaimDraft: draft,
    onlineClaimFormValues: {},
    originalClaimDraft: draft,
  });

  // Submitting uses the draft up, so there is none left to resume.
  expect(await claims.getClaimDraft()).toBeUndefined();
  expect((await claims.onlineSubmittedClaims()).claims[0]).toMatchObject({
    person: { firstName: 'Maria' },
    submissionId,
  });
  // The new claim must come first in the medical list, with the amount of the sample bill, 245.5.
  expect((await claims.getClaimsSummary()).medical[0]).toMatchObject({
    financialSummary: { totalChargeAmount: 245.5 },
  });
  // Repeats the date, tax id and amount of the bill just sent under another submission id. The
  // date has to be in MM/dd/yyyy form here.
  const check = {
    fromDate: draft.dateOfService?.toFormat('MM/dd/yyyy') ?? '',
    healthCareID: '',
    submissionId: 'next',
    taxId: draft.providerData?.taxId ?? '',
    totalAmount: 245.5,
  };
  // The answer carries the id of the earlier submission, not 'next', so the member can be led to
  // the claim that already exists.
  expect(await claims.validateDuplicateClaim(check)).toMatchObject({ isDuplicateClaim: true, submissionId });
});

test('an out-of-date bill is refused', async () => {
  const { claims } = await signIn('walter.brandt');
  const draft = await upload(claims, 'out-of-date');
  // The upload itself succeeds and yields a draft; the refusal comes only on submission.
  const request = { finalClaimDraft: draft, onlineClaimFormValues: {}, originalClaimDraft: draft };
  // The service turns the refusal into an error class of its own, which callers can tell from
  // other failures.
  await expect(claims.submitClaimDraft(request)).rejects.toBeInstanceOf(OutOfServiceDateError);
});

test('claims without a draft are taken too', async () => {
  const { claims } = await signIn('maria.alvarez');
  const submissionType = Claims.SubmissionType.SUPPLEMENTAL_CLAIMS_ACCIDENT;
  // Patients are asked for by submission type, and the first one serves all three submissions
  // below.
  const [patient] = (await claims.getSupplementalClaimPatientDetails(submissionType)).patients;
  // The service returns a date object, while the submission takes an ISO string. toISODate gives
  // null for an invalid date, which becomes undefined, as it does when there is no patient.
  const memberInfo = { ...patient, dateOfBirth: patient?.dateOfBirth.toISODate() ?? undefined };
  const files = [{ fileCopyUri: 'file:///bill.pdf', id: 1, name: 'bill.pdf' }];

  // These three are awaited one after the other, because the final check relies on their order.
  await claims.submitSupplementalClaim({ files, memberInfo, sections: {}, selfAttested: true, submissionType });
  // A screening is accepted with an empty file list.
  await claims.submitSupplementalHealthScreening({
    dateOfTest: '01/05/2026',
    files: [],
    memberInfo,
    providerName: 'Raman',
    typeOfTest: 'Blood',
  });
  await claims.submitClaim(
    {
      dateOfService: DateTime.now().toISODate(),
      memberDetails: await claims.getMemberDemographics(),
      memberId: patient?.memberId,
    },
    files,
  );
  const types = (await claims.onlineSubmittedClaims()).claims.map(({ claimType }) => claimType);
  // The newest comes first, so the types appear in reverse order of sending. Only the top three
  // are compared, which leaves out whatever the member had submitted before.
  expect(types.slice(0, 3)).toEqual(['MEDICAL', 'SUPPLEMENTAL_HEALTH_SCREENING', 'SUPPLEMENTAL']);
});

test('a new bank account takes the reimbursements once it is the default', async () => {
  const { claims, payments } = await signIn('maria.alvarez');
  const { CREATE, MODIFY } = Claims.PaymentMethodActions;
  const account = {
    accountName: 'Maria Alvarez',
    accountNumber: '90214455',
    paymentType: BankPaymentType.BANKING_ACCOUNT,
    routingNumber: '123456780',
  };
  // Creating the account returns the tokenId by which the next call finds it.
  const { paymentMethod } = await payments.updatePaymentMethod({
    action: CREATE,
    disbursement: true,
    paymentMethod: account,
  });
  // The account is sent whole again, now marked as the default, with the token added.
  await payments.updatePaymentMethod({
    action: MODIFY,
    disbursement: true,
    paymentMethod: { ...account, isDefaultPayment: true, tokenId: paymentMethod?.tokenId },
  });
  // Opting in is a separate step from storing the account; the checks below follow both.
  await payments.updatePaymentPreference({ valueCode: { code: PreferenceValueCode.OPT_IN } });

  // Both services are asked, since payments report the direct deposit and claims report the
  // account it goes to.
  expect(await payments.getPaymentMethods()).toMatchObject({ directDeposit: true });
  expect(await claims.getElectronicFundTransferDetails()).toMatchObject({
    bankInformation: { accountNumber: '90214455' },
  });
});
