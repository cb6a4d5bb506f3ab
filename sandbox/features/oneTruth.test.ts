/*
 * Checks that the parts of the sandbox tell one story: a figure, name or status shown in one place
 * must agree with the records behind another. Some tests ask the running back end as a logged-in
 * member would; others call the sandbox's own functions directly and go through its accounts. A
 * change to one feature's data can therefore fail here although that feature's own results look
 * right.
 */
import { webviewPages } from '@app/browser/webviewConfig';
import { Features } from '@core/features';
import { Benefits, Business, Claims } from '@core/models';
import { medicalServices, priceOf } from '@sdks/benefits/mocks/catalog';
import { endpoints as benefits } from '@sdks/benefits/services/endpoints';
import { defaultContent } from '@sdks/claims/content';
import { ClaimsFeatures } from '@sdks/claims/contract';
import { CommercialClaimsService } from '@sdks/claims/services/CommercialClaimsService';
import { dashboardContent } from '@sdks/dashboard/content';
import { mockActionItems } from '@sdks/dashboard/mocks/actionItems';
import { GET_RECOMMENDED_ACTION_ITEMS } from '@sdks/dashboard/services/endpoints';
import { UPDATE_PREVENTIVE_CARE_MARK_AS_DONE } from '@sdks/preventivecare/services/endpoints';
import { endpoints as finder } from '@sdks/providerfinder/services/endpoints';
import { MemberPlanProgressLabel } from '@sdks/providerfinder/services/enums';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

import { currentYear } from '../clock';
import { type Account, accounts, ageOf, demoMembers, fullName } from '../members';
import { contractsOf } from './benefits/contracts';
import { medicalServicesFor } from './benefits/services';
import { claimsOnPlan, isSensitive, totalOf } from './claims/claimRecords';
import { brandOf } from './idCards/brand';
import { cardsOf } from './idCards/cards';
import { directoryFor } from './providerFinder/directory/directory';

const sandbox = sandboxForTests();

/**
 * Returns the connection without its signIn, already logged in, so a test cannot use it before the
 * login is done.
 */
async function signIn(username: string) {
  const { signIn: logIn, ...line } = connect(sandbox.url, Business.COMMERCIAL);
  await logIn(username);
  return line;
}

test('what a family has paid toward its deductible is what its claims say', async () => {
  const { host, provider } = await signIn('maria.alvarez');
  const params = { coverageKey: 'c1001-MED', mcid: 'c1001' };
  const { planProgressReply } = await provider.callService(benefits.GET_BENEFIT_PLAN_PROGRESS.setParams(params));
  // The plan progress lists the network's own figures first and those from outside it second; the
  // names depend on that order.
  const [inNetwork, outOfNetwork] = (planProgressReply?.benefit?.[0]?.network ?? []).map(({ costShare }) =>
    Number(costShare?.[0]?.accums?.[0]?.accumulated),
  );

  // The app's real claims service is built on the same connection, so the claims compared are
  // those a member would see, after the service has processed them.
  const service = new CommercialClaimsService({
    features: new Features(ClaimsFeatures, []),
    logger: host.logger,
    content: defaultContent.EN,
    serviceProvider: provider,
    state: host.state.current,
  });
  const { medical } = await service.getClaimsSummary();
  // A deductible starts again each year, so claims from earlier years must stay out of the sum.
  const thisYear = medical.filter(({ startDate }) => startDate.startsWith(String(currentYear())));
  // A claim without a deductible amount adds nothing. Claims of 100 and 40 in the network and 60
  // outside it give 140 and 60.
  const paid = (isInNetwork: boolean) =>
    thisYear
      .filter(({ inNetwork: isIn }) => isIn === isInNetwork)
      .reduce((sum, { financialSummary }) => sum + (financialSummary?.deductibleAmount ?? 0), 0);
  // The newest visit that has been paid is twelve days old, so a year begins without any.
  expect(paid(true) > 0).toBe(thisYear.some(({ status }) => status.code !== Claims.ClaimStatusCode.PENDING));
  // toBeCloseTo allows for the tiny errors of adding decimals.
  expect(inNetwork).toBeCloseTo(paid(true));
  expect(outOfNetwork).toBeCloseTo(paid(false));

  // The provider finder is asked once per family member, as it reports progress by person; the
  // family's total comes along in each answer.
  const inFinder = await Promise.all(
    ['c1001', 'c1002', 'c1003', 'c1004'].map((mbrUid) =>
      provider.callService(finder.GET_CARE_BENEFIT_DETAILS, { mbrUid }),
    ),
  );
  // The finder gives amounts as text, and Number cannot read a thousands separator: "1,250.00" has
  // to become "1250.00" first. A missing limit turns into NaN, which fails the comparison.
  const spent = (label: MemberPlanProgressLabel) =>
    inFinder.map(({ [label]: limit }) => Number(limit?.spent?.replace(',', '')));
  expect(spent(MemberPlanProgressLabel.FAM_DEDUCTIBLE_IN)[0]).toBeCloseTo(paid(true));
  // The family figure must also be what the four members' individual figures add up to, so a claim
  // counted for two people, or for nobody, shows up here.
  expect(spent(MemberPlanProgressLabel.IND_DEDUCTIBLE_IN).reduce((sum, own) => sum + own)).toBeCloseTo(paid(true));
});

test('an emergency costs the same outside the network, as the law wants it', () => {
  const say = (english: string) => english;
  const { EMERGENCY_CARE_VISITS } = Benefits.BenefitsNlpCategoryKey;
  const emergencies = medicalServices(say).filter(({ category }) => category === EMERGENCY_CARE_VISITS);
  // The lists are compared in the same order, service by service, so one differing price is enough
  // to fail.
  expect(emergencies.map((service) => priceOf(service, 'OON', say))).toEqual(
    emergencies.map((service) => priceOf(service, 'INN', say)),
  );
});

test('no two plans of a member are in force under one key, or one would open the other’s benefits', () => {
  for (const account of accounts()) {
    // Keys are gathered over all of the account's contracts, since two of them could clash even if
    // each is sound alone. Coverage that is not active may share a key.
    const keys = contractsOf(account).flatMap(({ coverage }) =>
      coverage
        .filter(({ statusCd }) => statusCd?.code === Benefits.CoverageStatus.ACTIVE)
        .map((each) => each.coverageKey),
    );
    // A set drops repeats, so keys A, B, A would be compared with A, B and fail. The username is
    // there to show which account it was.
    expect([account.username, keys]).toEqual([account.username, [...new Set(keys)]]);
  }
});

test('a plan’s own dental benefits come with a card for each adult, and no card without them', () => {
  // The account is passed twice because its holder is also the person whose cards are wanted.
  const holders = accounts().filter((account) => cardsOf(account, account).some(({ kind }) => kind === 'dental'));
  // Further holders are allowed; only the accounts checked after this must be absent.
  expect(holders.map(({ username }) => username)).toEqual(
    expect.arrayContaining(['maria.alvarez', 'owen.castell', 'june.abara', 'carla.reyes']),
  );
  for (const username of ['lena.voss', 'simon.keller', 'walter.brandt'])
    expect(holders).not.toContainEqual(expect.objectContaining({ username }));
});

test.each(accounts().map((account): [string, Account] => [account.username, account]))(
  'the care of %s suits the patient, and the provider search knows who gave it',
  (_username, account) => {
    // Names are compared in lower case because a claim may spell a provider in capitals where the
    // directory does not.
    const known = new Set([...directoryFor(account).values()].map(({ name }) => name.toLowerCase()));
    for (const claim of claimsOnPlan(account)) {
      // Only others on the plan aren't told of it.
      expect(isSensitive(claim) && claim.patient.mbrUid === account.mbrUid).toBe(false);
      // A claim that names only an organization uses it for the professional too, so the same
      // lookup serves both kinds.
      const [organization, professional = organization] = claim.provider;
      // Sensitive care and specialty pharmacies are excused from being in the directory.
      const isElsewhere = isSensitive(claim) || organization.includes('SPECIALTY');
      expect(isElsewhere || (known.has(organization.toLowerCase()) && known.has(professional.toLowerCase()))).toBe(
        true,
      );

      const isForChildren =
        organization.includes('Pediatrics') || claim.lines.some(({ text }) => /Amoxi/.test(text[0]));
      const isForAdults = claim.lines.some(({ text }) => /Atorva|Adalimu/.test(text[0]));
      const isChild = ageOf(claim.patient) < 18;
      // The patient's name is part of the comparison so that a failure says whose claim it is. A
      // child's medicine for an adult turns the second value true, an adult's medicine for a child
      // the third.
      expect([fullName(claim.patient), isForChildren && !isChild, isForAdults && isChild]).toEqual([
        fullName(claim.patient),
        false,
        false,
      ]);
    }
  },
);

test('a supplement to Medicare leaves the member nothing to pay but the deductible, in the claims and in the benefits', () => {
  const holders = accounts().filter(({ traits }) => traits.includes('medicareSupplement'));
  // The claims of all such members are totalled together; a single copay anywhere would make the
  // sum differ from zero.
  const { coinsuranceAmt, copayAmt, deductibleAmt, mbrResponsibilityAmt } = totalOf(holders.flatMap(claimsOnPlan));
  expect([coinsuranceAmt, copayAmt]).toEqual([0, 0]);
  // Also guards against an empty list, whose totals would be zero and satisfy the other checks.
  expect(deductibleAmt).toBeGreaterThan(0);
  expect(mbrResponsibilityAmt).toBe(deductibleAmt);
  const say = <T>(english: T) => english;
  const services = holders.flatMap((account) => medicalServicesFor({ account, say }));
  const prices = services.flatMap((service) => [priceOf(service, 'INN', say), priceOf(service, 'OON', say)]);
  // Comparing sets proves two things: no price is anything but these two values, and both of them
  // do occur.
  expect(new Set(prices.map(({ value }) => value))).toEqual(new Set(['0%', Benefits.CostShareValues.NOT_COVERED]));
});

test('an action item goes once the checklist has its service as done', async () => {
  const { provider } = await signIn('maria.alvarez');
  // Asks the back end anew at each call, so the lists before and after the change can be compared.
  const items = async () => {
    const params = { actionType: 'current', nbaDestination: 'homepage' };
    const { actionList } = await provider.callService(GET_RECOMMENDED_ACTION_ITEMS.setParams(params));
    return actionList?.map(({ actionId }) => actionId);
  };
  expect(await items()).toContain('flu-shot');
  // Shows that the list is already filtered before anything is marked, and not merely that items
  // can vanish.
  expect(await items()).not.toContain('yearly-checkup');
  const query = `mutation { markPreventiveCareAsDone(mcid: "c1001", code: "FLUSHT") }`;
  await provider.callService(UPDATE_PREVENTIVE_CARE_MARK_AS_DONE, { query });
  expect(await items()).not.toContain('flu-shot');
});

test.each([
  ['maria.alvarez', 'Brevant Tarnel'],
  ['walter.brandt', 'Melvane'],
  ['tanya.brooks', 'Melvane'],
  ['felix.duarte', 'Plimsa'],
])('the ID card of %s carries the brand %s', (username, brand) => {
  // A username that matches nobody leaves undefined, which fails against the brand instead of
  // throwing.
  const member = demoMembers.find((each) => each.username === username);
  expect(member && brandOf(member).name).toBe(brand);
});

test('each page of the portal that home leads to has something of its own to show', async () => {
  const { urls } = await signIn('maria.alvarez');
  const { benefits: plan, healthCare, pharmacy } = dashboardContent.EN.section;
  const routes = [
    ...mockActionItems().map(({ link }) => link?.url),
    ...[plan, healthCare, pharmacy].flatMap(({ cards }) => cards.flatMap((card) => card.routes)),
  ];
  // Only pages that home links to are kept, whether from an action item or from a card of the
  // three sections.
  const pages = webviewPages.filter(([, path]) => routes.includes(path));
  expect(pages.length).toBeGreaterThan(5);
  for (const [, path, key] of pages) {
    const { headers, uri } = await urls.resolveUrl(key);
    // Where the sandbox has its pages. Outside a browser the app looks for them beside the back end.
    const site = `${sandbox.url}/web/www.tavrin.example/member/`;
    // Everything up to the last "/member/" gives way to the sandbox's own address, so a path
    // ending in "/member/claims" is fetched as "claims" beneath it. The headers go along because
    // they were resolved for that page.
    const page = await fetch(uri.replace(/^.*\/member\//, site), { headers });
    // Status 200 is not enough, since a placeholder page answers too; its text contains "stands in
    // for", and a page with that phrase fails.
    expect([path, page.status, /stands in for/.test(await page.text())]).toEqual([path, 200, false]);
  }
});
