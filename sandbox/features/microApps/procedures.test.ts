/*
 * Drives the sandbox through the same typed clients that the micro apps use, and checks that
 * claims, spending accounts and ID cards agree with themselves and with the rest of the app. A
 * test first calls signOn, which trades a normal login for an access token and returns one client
 * per micro app. Amounts are compared in whole cents, so that rounding noise in sums of decimals
 * cannot fail a test.
 */
import { LUMENO_AUTHENTICATE } from '@microapps/host/services/endpoints';
import { createRpcClient } from '@microapps/runtime/rpc/createRpcClient';
import { ClaimType, FormType, type SupplementalClaimRequest } from '@models/lib/claims';
import { FileType } from '@models/lib/common';
import { claimsProcedures, idcardProcedures, spendingAccountsProcedures } from '@models/lib/procedures';

import { Business } from '@core/models';
import { ONLINE_SUBMITTED_CLAIMS } from '@sdks/claims/services/endpoints';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

import { dayFromNow } from '../../clock';

/**
 * A window of about three years up to today, counted from the clock so that it moves along with
 * the sandbox's dates.
 */
const EVER = { end: dayFromNow(0), start: dayFromNow(-1100) };

const sandbox = sandboxForTests();
// Keeps debug and error output out of the test report. The spies are set again before each test
// because restoreAllMocks removes them after it.
beforeEach(() => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Logs in as the host app does, then asks the host's own endpoint for the token that the micro
 * apps need. The three clients share that token and differ only in endpoint and procedures. The
 * tenant has to follow the line of business, and the language is Spanish, which the questionnaire
 * test relies on.
 */
async function signOn(username: string, business = Business.COMMERCIAL) {
  const { provider, signIn } = connect(sandbox.url, business);
  await signIn(username);
  const { accessToken } = await provider.callService(LUMENO_AUTHENTICATE);
  const info = {
    apiDomain: sandbox.url,
    getAccessToken: async () => accessToken,
    language: 'es',
    tenant: business === Business.COMMERCIAL ? 'orlith-commercial' : 'orlith-medicaid',
  };
  return {
    claims: createRpcClient({ ...info, endpoint: '/api/claims', procedures: claimsProcedures }),
    idcard: createRpcClient({ ...info, endpoint: '/api/idcard', procedures: idcardProcedures }),
    spending: createRpcClient({ ...info, endpoint: '/api/spending-accounts', procedures: spendingAccountsProcedures }),
  };
}

/**
 * Rounding removes binary residue: 0.1 + 0.2 is 0.30000000000000004, which becomes 30 cents.
 */
const cents = (amount: number) => Math.round(amount * 100);
/**
 * The default in the reducer counts a missing amount as zero. Rounding happens once, after the
 * sum, so small errors do not add up line by line.
 */
const sumOf = (amounts: (number | undefined)[]) => cents(amounts.reduce<number>((sum, amount = 0) => sum + amount, 0));

test.each([
  ['maria.alvarez', Business.COMMERCIAL],
  ['tanya.brooks', Business.TOLVA],
])('the claims of %s add up, with what a spending account has paid taken off', async (username, business) => {
  const { claims, eob } = (await signOn(username, business)).claims;
  const { items } = await claims.v1.summary.query({ ...EVER, limit: 1000 });
  // Without this, an empty list would skip the loop below and the test would pass having checked
  // nothing.
  expect(items.length).toBeGreaterThan(5);
  for (const { identifier } of items) {
    const { claim, servicesRendered } = await claims.v1.detail.query({ claimId: identifier[0]?.value ?? '' });
    const {
      coinsurance,
      copay,
      deductible,
      notCoveredInPlan,
      patientResponsibility,
      spendingAccountPaid = 0,
    } = claim.financialSummary;
    // With a deductible of 50, coinsurance of 20 and 30 paid from a spending account, the member
    // still owes 40, or 4000 cents.
    const share = sumOf([deductible, coinsurance, copay, notCoveredInPlan, -spendingAccountPaid]);
    // The share stands on both sides so that a failure prints it next to the claim's own figure.
    expect([share, cents(patientResponsibility ?? 0)]).toEqual([share, share]);
    // The service lines are priced before the spending account pays, so its part is added back: in
    // the example above they come to 70, not 40.
    expect(sumOf(servicesRendered.map((line) => line.financialSummary.patientResponsibility))).toBe(
      share + cents(spendingAccountPaid),
    );
  }
  const { eobList = [] } = await eob.v1.summary.query({ ...EVER, claimType: ClaimType.Medical });
  const { file } = await eob.v1.download.query({
    claimId: '',
    claimType: ClaimType.Medical,
    eobId: eobList[0]?.identifier ?? '',
  });
  // The file travels as base64; a PDF begins with these four characters once decoded.
  expect(atob(file).slice(0, 4)).toBe('%PDF');
});

test('a claim sent with a micro app’s form is among those that the rest of the app lists', async () => {
  // Two separate logins of one member: the claim goes in through the micro app's client and is
  // looked for through the app's own provider, so it must be held by the back end, not by a
  // session.
  const { provider, signIn } = connect(sandbox.url, Business.COMMERCIAL);
  await signIn('maria.alvarez');
  const { submission } = (await signOn('maria.alvarez')).claims;

  const { questionnaire } = await submission.v1.getQuestionnaire.query({ formType: FormType.Accident });
  expect(questionnaire[0]?.name).toBe('El accidente');
  const {
    patient: [, spouse],
  } = await submission.v1.supplementalPatients.query();
  if (!spouse) throw new Error('Nobody else is on the plan');

  const claim = {
    encounter: { serviceType: { text: 'Accidental' } },
    facility: [],
    patient: {
      ...spouse,
      contact: { telecom: [], telephone: [] },
      supportingInfo: {
        contactType: [],
        employed: false,
        fullTimeStudent: false,
        hasAnyDisability: false,
        married: true,
        medicaidInsured: false,
        submissionType: 'SUPPLEMENTAL_CLAIMS_ACCIDENT',
      },
    },
    serviceProvider: [],
  } as SupplementalClaimRequest;
  // The request is multipart: the claim as JSON under "data", and the bill as a file beside it.
  const form = new FormData();
  form.set('data', JSON.stringify(claim));
  form.append('file', new File(['bill'], 'bill.pdf'));
  await submission.v1.submitSupplementalClaim.mutate(form);
  const { memClaimsInfoLst } = await provider.callService(ONLINE_SUBMITTED_CLAIMS.setParams({}));
  expect(memClaimsInfoLst?.[0]).toMatchObject({
    firstNm: spouse.name.given[0],
    submissionId: expect.stringMatching(/^S\d+$/),
  });

  // set replaces the earlier "data" and leaves the file in place, so the emptied encounter is the
  // only thing that differs from the claim just accepted.
  form.set('data', JSON.stringify({ ...claim, encounter: {} }));
  await expect(submission.v1.submitSupplementalClaim.mutate(form)).rejects.toThrow('encounter');
});

test('a balance is what was put in less what was spent, and a claim’s transaction has its details', async () => {
  const { spendingAccounts } = (await signOn('maria.alvarez')).spending;
  const { accounts } = await spendingAccounts.v1.accountsSummary.query();
  // Sorting makes the check independent of the order in which the accounts arrive.
  expect(accounts.map(({ status }) => status.code).sort()).toEqual([
    'CLOSED',
    'FUTURE_ACTIVE',
    'OPEN',
    'OPEN',
    'OPEN',
    'OPEN',
  ]);
  const [account] = accounts;
  const { availableBalance = 0, rolloverBalance = 0 } = account?.balance ?? {};
  // Money in equals money out plus what is left: an election of 1000 with 200 rolled over, less
  // 500 distributed, must leave 700.
  expect(sumOf([availableBalance, account?.distributions?.totalYtdDistributions])).toBe(
    cents((account?.contributions?.annualElectionAmount ?? 0) + rolloverBalance),
  );

  const window = { accountId: account?.identifier[0]?.value ?? '', endDate: EVER.end, startDate: EVER.start };
  const { items } = await spendingAccounts.v1.transactionHistory.query(window);
  // Only a paid transaction that came from a claim will do, since the details are compared with
  // its claim number.
  const paid = items.find(({ claimNumber, status }) => claimNumber && status === 'PAID');
  // The transaction goes by its second identifier, whereas the account above goes by its first.
  const details = await spendingAccounts.v1.transactionDetails.query({
    accountId: window.accountId,
    transactionId: paid?.identifier[1]?.value ?? '',
  });
  expect(details).toMatchObject({ claimNumber: paid?.claimNumber, patientResponsibility: 0 });
  const { file } = await spendingAccounts.v1.transactionDownload.query({ ...window, mediaType: FileType.CSV });
  // One line for the header and one for each transaction in the same window.
  expect(atob(file).split('\r\n')).toHaveLength(items.length + 1);
});

test('the whole plan has its cards, and another plan’s card is refused', async () => {
  const { idcard } = (await signOn('maria.alvarez')).idcard;
  const { patient } = await idcard.v1.idCards.query();
  expect(patient.map(({ healthIdentificationCard }) => healthIdentificationCard.length)).toEqual([2, 2, 1, 1]);
  const card = patient[0]?.healthIdentificationCard[0];
  if (!card) throw new Error('There is no card');
  expect(card.frontImageUri).toMatch(/^data:image\/png/);
  // The member's own card identifier is kept and only its value exchanged, so the refusal depends
  // on which card is named and not on a malformed request.
  await expect(
    idcard.v1.email.mutate({
      emailAddress: ['a@example.com'],
      identifier: [{ ...card.identifier, value: 'medical-c2001' }],
    }),
  ).rejects.toThrow('no such card');
});
