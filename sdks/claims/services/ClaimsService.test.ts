import { Claims } from '@core/models';
import { UnsettledWriteError } from '@core/service';
import { setServerTime } from '@core/utils';
import { buildService, type CannedAnswers, httpError } from '@testing/service';

import { ClaimsFeatures, SENSITIVE_PROVIDER_NAME } from '../contract';
import { claimLines, eob, medicalClaim, patient } from '../mocks/claims';
import { CommercialClaimsService } from './CommercialClaimsService';
import { DefaultSubmitClaimError, OutOfServiceDateError } from './errors';
import { TolvaClaimsService } from './TolvaClaimsService';

const content = { refineClaimsPage: { patientViewOnly: 'Hidden' } };
const commercial = (answers: CannedAnswers, features: string[] = []) =>
  buildService(CommercialClaimsService, { answers, content, features });
const tolva = (answers: CannedAnswers, features: string[] = []) =>
  buildService(TolvaClaimsService, { answers, content, features });
const ofClass = (clmId: string, clmClassCd?: object) => ({
  ...medicalClaim,
  clmClassCd,
  clmId,
  pharmacyProvider: { organizationNm: 'Corner Pharmacy' },
});
const submitted = {
  claimReport: [],
  dateOfService: '2026-03-05',
  firstNm: 'ANN',
  subDate: '03/06/2026',
  submissionId: 'earlier',
};
const idsOf = (claims: { claimId: string }[]) => claims.map(({ claimId }) => claimId);

afterEach(() => {
  setServerTime(Date.now());
});

describe.each([
  ['commercial', commercial],
  ['Tolva', tolva],
])('on the %s line', (_line, build) => {
  test('a 404 of the summary is four empty lists', async () => {
    const { service } = build({ GET_CLAIMS_SUMMARY: httpError(404) });
    expect(await service.getClaimsSummary()).toEqual({ dental: [], medical: [], pharmacy: [], vision: [] });
  });

  test.each([
    ['a 500', httpError(500)],
    ['an answer without claims', {}],
  ])('%s fails the summary', async (_case, answer) => {
    await expect(build({ GET_CLAIMS_SUMMARY: answer }).service.getClaimsSummary()).rejects.toThrow();
  });

  test('the summary reaches up to the back end’s day, and on a leap day starts on 28 February', async () => {
    setServerTime(new Date(2028, 1, 29, 12).getTime());
    const { calls, service } = build({ GET_CLAIMS_SUMMARY: { claims: [] } });
    await service.getClaimsSummary();
    expect(Object.values(calls[0]?.params ?? {})).toEqual(expect.arrayContaining(['2026-02-28', '2028-02-29']));
  });

  test.each([{}, { content: '' }, undefined])('the EOB answer %j is a failed download', async (answer) => {
    await expect(build({ GET_CLAIMS_EOB: answer }).service.getClaimEob({ eobId: '1' })).rejects.toThrow('no document');
  });
});

describe('the commercial line', () => {
  test('sorts claims into their lists and passes over a class it does not know', async () => {
    const claims = [
      ofClass('1', { code: 'MEDICAL' }),
      ofClass('2', { code: 'HEARING' }),
      ofClass('3', { code: 'PHARMACY' }),
      ofClass('4'),
    ];
    const { service } = commercial({ GET_CLAIMS_SUMMARY_FED: { claims } }, [
      ClaimsFeatures.GENERAL_NOTIFICATIONS_DENIED_CLAIMS,
    ]);
    expect(await service.getClaimsSummary()).toMatchObject({
      dental: [],
      medical: [
        {
          claimId: '1',
          financialSummary: { memberResponsibilityAmount: 25 },
          inNetwork: true,
          pharmacyProvider: undefined,
        },
      ],
      pharmacy: [{ claimId: '3', pharmacyProvider: { organizationName: 'Corner Pharmacy' } }],
    });
  });

  test('amounts that come as texts are numbers from then on, and an empty network is unknown', async () => {
    const amount = { copayAmt: '', mbrResponsibilityAmt: '$1,234.50', paidAmt: '45' };
    const claim = { ...medicalClaim, amount, inNetworkInd: '' };
    const { medical } = await commercial({ GET_CLAIMS_SUMMARY: { claims: [claim] } }).service.getClaimsSummary();
    expect(medical).toMatchObject([
      {
        financialSummary: { copayAmount: undefined, memberResponsibilityAmount: 1234.5, paidAmount: 45 },
        inNetwork: undefined,
      },
    ]);
  });

  test.each([
    [[], undefined, undefined],
    [[ClaimsFeatures.EOB_MEDICAL_MONTHLY], 'true', 'B'],
  ])('with the flags %j asks for the EOB levels %s and %s', async (features, ofDetails, ofSummary) => {
    const { calls, service } = commercial(
      { GET_CLAIM_DETAILS: { ...medicalClaim, ...claimLines }, GET_EOB_SUMMARY: httpError(404) },
      features,
    );
    await service.getClaimDetails({ claimNumber: '1' });
    expect(await service.getEobSummary({ eobType: 'DENTAL', serviceEndDate: 'b', serviceStartDate: 'a' })).toEqual({
      eobs: [],
    });
    expect(calls.map(({ params }) => params)).toMatchObject([
      { eobLevelType: ofDetails },
      { eobLevelType: ofSummary, eobType: 'dental' },
    ]);
  });

  test.each([
    [Claims.ClaimStatusCode.APPROVED, [{ typeCode: 'HCS', uid: 'a' }]],
    [Claims.ClaimStatusCode.PENDING, undefined],
  ])('offers the EOBs that the member may see of a claim in status %s', async (code, expected) => {
    const eobs = [{ eobUid: SENSITIVE_PROVIDER_NAME }, { eobUid: '' }, { eobUid: 'a' }];
    const { service } = commercial({
      GET_CLAIM_DETAILS: { ...medicalClaim, ...claimLines, clmStatusCd: { code }, eobs },
    });
    expect((await service.getClaimDetails({ claimNumber: '1' })).eobs).toEqual(expected);
  });

  test('an EOB takes the billing professional when it has no other, and fails without its date', async () => {
    const request = { eobType: 'medical', serviceEndDate: 'b', serviceStartDate: 'a' };
    const claim = {
      billingProvider: { professionalNm: 'Raman' },
      clmId: '1',
      patient,
      servicingProvider: { professionalNm: '' },
    };
    const { eobs } = await commercial({
      GET_EOB_SUMMARY: { eobs: [{ ...eob, claims: [claim] }] },
    }).service.getEobSummary(request);
    expect(eobs[0]?.claims[0]?.serviceProvider.professionalName).toBe('Raman');
    await expect(
      commercial({ GET_EOB_SUMMARY: { eobs: [{ ...eob, eobDate: undefined }] } }).service.getEobSummary(request),
    ).rejects.toThrow();
  });

  test('a price is asked for only with a refill number, and must be a number', async () => {
    const { calls, service } = commercial({
      GET_TRUE_PATIENT_RESPONSIBILITY: { details: { responsibilityCost: 'n/a' } },
    });
    const request = { rxNumber: '7', selectedMbrUid: 'm' };
    await expect(service.getTruePatientResponsibility({ ...request, refillNumber: undefined })).rejects.toThrow(
      'refill number',
    );
    await expect(service.getTruePatientResponsibility({ ...request, refillNumber: 0 })).rejects.toThrow('no price');
    expect(calls.map(({ body }) => body)).toEqual([{ details: { ...request, refillNumber: '0' } }]);
  });

  test('a missing draft is ordinary unless it was asked for by id', async () => {
    const { service } = commercial({ GET_CLAIM_DRAFT: httpError(404) });
    expect(await service.getClaimDraft()).toBeUndefined();
    await expect(service.getClaimDraft('S1')).rejects.toMatchObject({ status: 404 });
  });

  test('a draft that is gone already is deleted', async () => {
    const { service } = commercial({ DELETE_CLAIM_DRAFT: httpError(404) });
    await expect(service.deleteClaimDraft('S1')).resolves.toBeUndefined();
  });

  test.each([
    ['is listed', true, 'S1', undefined],
    ['is listed, but still a draft, as it was refused', false, 'S1', { submissionId: 'S1' }],
    ['is not listed', false, 'S2', undefined],
  ])('a claim whose draft cannot be read any more and that %s has arrived: %s', async (_case, expected, id, draft) => {
    const { service } = commercial({
      GET_CLAIM_DRAFT: draft,
      ONLINE_SUBMITTED_CLAIMS: { memClaimsInfoLst: [{ ...submitted, submissionId: id }] },
    });
    const claim = { finalClaimDraft: { submissionId: 'S1' }, onlineClaimFormValues: {}, originalClaimDraft: undefined };
    const answer = service.submitClaimDraft(claim);
    await (expected ? expect(answer).resolves.toBeDefined() : expect(answer).rejects.toThrow(UnsettledWriteError));
  });

  test('an upload whose answer was lost goes on with the draft that it has made', async () => {
    const draft = jest.fn().mockReturnValueOnce({ submissionId: 'old' }).mockReturnValue({ submissionId: 'new' });
    const { calls, service } = commercial({ GET_CLAIM_DRAFT: draft, SUBMIT_CLAIM_FILES: httpError(504) });
    const request = { documentType: Claims.OnlineClaimType.MEDICAL, files: [], memberDetails: {} };
    expect(await service.submitClaimFiles(request)).toEqual({ submissionId: 'new' });
    expect(calls.filter(({ key }) => key === 'SUBMIT_CLAIM_FILES')).toHaveLength(1);
  });

  test('a claim whose answer was lost is told from what others of the family have sent since', async () => {
    const lists = jest
      .fn()
      .mockReturnValueOnce({ memClaimsInfoLst: [submitted] })
      .mockReturnValue({
        memClaimsInfoLst: [
          { ...submitted, dateOfService: '2026-03-04', submissionId: 'of another day' },
          { ...submitted, firstNm: 'Ben', submissionId: 'of another patient' },
          { ...submitted, submissionId: 'own' },
          submitted,
        ],
      });
    const { service } = commercial({ ONLINE_SUBMITTED_CLAIMS: lists, SUBMIT_CLAIM: httpError(504) });
    const memberDetails = { emailAddresses: {}, members: { m: { firstName: 'Ann' } }, phoneNumbers: {} };
    const claim = { dateOfService: '2026-03-05', memberDetails, memberId: 'm' };
    expect(await service.submitClaim(claim, [])).toEqual({ submissionId: 'own' });
  });

  test('a claim number, a service code and a prescription number can come as numbers', async () => {
    const answers = {
      GET_CLAIM_DETAILS: {
        ...medicalClaim,
        clmId: 2600410002,
        prescriptions: [{ rxNbr: 410014 }],
        services: [{ procedureCd: 99213 }],
      },
      GET_CLAIMS_SUMMARY: { claims: [{ ...medicalClaim, clmId: 2600410002 }] },
    };
    const { service } = commercial(answers);
    expect(await service.getClaimsSummary()).toMatchObject({ medical: [{ claimId: '2600410002' }] });
    expect(await service.getClaimDetails({ claimNumber: '2600410002' })).toMatchObject({
      claim: { claimId: '2600410002' },
      pharmacyDetails: [{ prescriptionNumber: '410014' }],
      servicesRendered: [{ procedureCode: '99213' }],
    });
  });

  test('details without service lines are still details', async () => {
    const { service } = commercial({ GET_CLAIM_DETAILS: medicalClaim });
    expect(await service.getClaimDetails({ claimNumber: '1' })).toMatchObject({ servicesRendered: [] });
  });

  test.each([{ status: 'SUCCESS' }, { submissionId: 'S1' }, { errorCode: '0', status: 'Success' }])(
    'the answer %j is a submission',
    async (answer) => {
      await expect(commercial({ SUBMIT_CLAIM: answer }).service.submitClaim({}, [])).resolves.toBeDefined();
    },
  );

  test('an upload without the id of its draft has failed', async () => {
    const request = { documentType: Claims.OnlineClaimType.MEDICAL, files: [], memberDetails: {} };
    const { service } = commercial({ SUBMIT_CLAIM_FILES: { status: 'SUCCESS' } });
    await expect(service.submitClaimFiles(request)).rejects.toBeInstanceOf(DefaultSubmitClaimError);
  });

  test.each([
    [{ errorCode: 'OUT_OF_SERVICE_DATE', status: 'FAILURE' }, OutOfServiceDateError],
    [{ errorCode: 'OUT_OF_SERVICE_DATE', submissionId: 'S1' }, OutOfServiceDateError],
    [{ status: 'FAILURE', submissionId: 'S1' }, DefaultSubmitClaimError],
    [{ errorCode: 'E1', submissionId: 'S1' }, DefaultSubmitClaimError],
    [undefined, UnsettledWriteError],
  ])('the answer %j is no successful submission', async (answer, Failure) => {
    await expect(commercial({ SUBMIT_CLAIM: answer }).service.submitClaim({}, [])).rejects.toBeInstanceOf(Failure);
  });

  test('an upload names its files, leaves a new patient without id and needs a local copy', async () => {
    const { calls, service } = commercial({ SUBMIT_CLAIM_FILES: { status: 'SUCCESS', submissionId: 'S1' } });
    const file = { fileCopyUri: 'file:///a', id: 1, name: 'mi cuenta é.pdf', type: 'application/pdf' };
    const request = {
      documentType: Claims.OnlineClaimType.MEDICAL,
      files: [file],
      isNewborn: true,
      memberDetails: { firstName: 'Ada', ids: { MEMBER_ID: 'NewPatientId' } },
    };
    await service.submitClaimFiles(request);
    await expect(service.submitClaimFiles({ ...request, files: [{ id: 2, name: 'b' }] })).rejects.toThrow(
      'file uri is missing',
    );
    expect(calls.flatMap(({ body }) => body ?? [])).toEqual([
      {
        parts: [
          { fileName: file.name, name: 'memberFiles', type: file.type, uri: file.fileCopyUri },
          {
            name: 'memberDetails',
            value: '{"documentType":"MEDICAL","newbornIndicator":true,"patientFirstName":"Ada"}',
          },
        ],
      },
    ]);
  });

  test.each([
    [[], false],
    [[{ claimId: '' }], false],
    [[{ claimId: '1' }], true],
    [[{}, {}], true],
  ])('a submission with the report %j shows it: %s', async (claimReport, showClaimReport) => {
    const { service } = commercial({
      ONLINE_SUBMITTED_CLAIMS: { memClaimsInfoLst: [{ claimReport, objId: 'o', subDate: '03/05/2026 10:00' }] },
    });
    const [claim] = (await service.onlineSubmittedClaims()).claims;
    expect(claim).toMatchObject({ attachment: { controlNumber: '', id: 'o' }, showClaimReport });
    expect(claim?.submitDate.toISODate()).toBe('2026-03-05');
  });
});

test.each([
  ['2026-03-05T00:00:00+14:00', '03/05/2026'],
  ['unknown', undefined],
])('the date of service "%s" of a submission is shown as %s', async (dateOfService, expected) => {
  const submission = { claimReport: [], dateOfService, subDate: '03/05/2026' };
  const { service } = commercial({ ONLINE_SUBMITTED_CLAIMS: { memClaimsInfoLst: [submission] } });
  expect((await service.onlineSubmittedClaims()).claims[0]?.dateOfService).toBe(expected);
});

describe('the Tolva line', () => {
  const sensitive = {
    ...ofClass('1', { name: 'Medical Claim' }),
    billingProvider: { professionalNm: `Dr ${SENSITIVE_PROVIDER_NAME}` },
  };
  const GET_CLAIMS_SUMMARY = {
    claims: [
      sensitive,
      ofClass('2', { name: 'medical' }),
      ofClass('3'),
      ofClass('4', { name: 'Pharmacy' }),
      ofClass('5', { name: 'Dental' }),
    ],
  };

  test.each([
    [[], []],
    [[ClaimsFeatures.PHARMACY_CLAIMS], ['4']],
  ])('with the flags %j lists medical claims and the pharmacy claims %j', async (features, expected) => {
    const { dental, medical, pharmacy } = await tolva({ GET_CLAIMS_SUMMARY }, features).service.getClaimsSummary();
    expect([medical, pharmacy, dental].map(idsOf)).toEqual([['1'], expected, []]);
  });

  test('joins details to their claim in the summary, with a sensitive name hidden', async () => {
    const { service } = tolva({ GET_CLAIM_DETAILS: claimLines, GET_CLAIMS_SUMMARY });
    expect(await service.getClaimDetails({ claimNumber: '1' })).toMatchObject({
      claim: { billingProvider: { professionalName: 'Hidden' }, claimId: '1' },
      eobs: [{ uid: 'eob-1' }],
      servicesRendered: [{ serviceDescription: 'Office visit' }],
    });
    await expect(service.getClaimDetails({ claimNumber: '9' })).rejects.toThrow('not in the summary');
  });
});
