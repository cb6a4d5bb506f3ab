/*
 * Walks through the benefits screens in a browser: plan progress, search and cost shares, vision,
 * extras, and the welcome pages of new members. Amounts that depend on the day are computed from
 * the sandbox's own claim records, so that the expectation and the backend draw on the same data;
 * fixed prices and limits are written out. The sandbox also counts requests and makes chosen
 * operations fail, which shows what is read again and what survives a failure. Where keyboard use
 * matters, the tests press Enter and then check where the focus went.
 */
import { formatCurrency } from '@core/format';
import { claimsFor, countsThisYear, spendingOf } from '@sandbox/features/claims/claimRecords';
import { findAccount, household } from '@sandbox/members';

import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

const PLAN_PROGRESS = 'GET_BENEFIT_PLAN_PROGRESS';

const maria = findAccount('maria.alvarez');
// Stops the file while it loads if the account is missing, and narrows the constant so that the
// functions below can use it without a check.
if (!maria) throw new Error('Maria has no account');

/** What the claims of this year say, so that it depends on the day. */
const deductiblePaid = (firstName?: string): string => {
  // Without a name the whole household counts; with one, only people of that first name. A name
  // that matches nobody gives a sum of zero, not an error, so it must be spelled as in the
  // household.
  const payers = household(maria).filter((person) => !firstName || person.firstName === firstName);
  return formatCurrency(payers.reduce((sum, { mbrUid }) => sum + spendingOf(maria, mbrUid, 'medical').deductible, 0));
};

/**
 * Looks for the name inside the open dialog only, as it may also stand on the page behind. It
 * returns once the dialog has gone, so that the next step acts on the page itself.
 */
async function selectMember(app: App, name: string) {
  await app.pressId('userToggle.more');
  await app.page.locator('[aria-modal="true"]').getByText(name).click();
  await expect(app.page.locator('[aria-modal="true"]')).toHaveCount(0);
}

test('plan progress follows the chosen member, is read once, and the pharmacy tiers show', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez');
  await app.menu('Benefits');
  await app.pressId('benefits.landing.MED');
  const deductible = app.byId('benefits.planProgress.deductible');
  const maximum = app.byId('benefits.planProgress.outofpocketmax');
  // Neighbouring elements are read without a space between them, which is why the amount, the
  // limit and the name run together, as in "of $3,000.00Family". The family's limit is twice the
  // $1,500.00 that Mateo has alone.
  await expect(deductible).toContainText(`${deductiblePaid()}of $3,000.00Family`);
  await expect(maximum).toContainText('of $10,000.00Family');

  await selectMember(app, 'Mateo Alvarez');
  await expect(deductible).toContainText(`${deductiblePaid('Mateo')}of $1,500.00Mateo Alvarez`);
  await expect(maximum).toContainText('of $5,000.00Mateo Alvarez');

  // Counted once the family's and Mateo's figures have both been shown. Leaving the plan, opening
  // it again and switching back to the family must then add no request. Comparing with this count
  // leaves open how many reads the first visit takes.
  const reads = (await sandbox.requests(PLAN_PROGRESS)).length;
  await app.back();
  await app.pressId('benefits.landing.MED');
  await expect(deductible).toContainText(deductiblePaid('Mateo'));
  await selectMember(app, 'Family');
  await expect(deductible).toContainText(deductiblePaid());
  expect(await sandbox.requests(PLAN_PROGRESS)).toHaveLength(reads);

  await app.byId('benefits.summary').getByRole('tab', { name: 'Pharmacy' }).click();
  await app.press('Family Tier 2');
  await app.sees('Preferred brand drugs');
  await app.sees('$35');
  await app.sees('Drug Formulary');
});

test('failed plan progress fails alone and loads again; missing progress is no failure', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', '/benefits/landing');
  // No number of times is given, so the failure lasts until the sandbox is healed, and automatic
  // retries cannot hide it.
  await sandbox.fail({ kind: 'status', operation: PLAN_PROGRESS, status: 500 });
  await app.pressId('benefits.landing.MED');
  const alert = app.byId('benefits.planProgress.errorMessage');
  await expect(alert).toHaveText('We can’t show your plan progress right now.');
  // The cost shares of the same page must load although the progress above them failed.
  await expect(app.control('Family Coinsurance')).toBeVisible();
  await expect(app.control('Emergency Room')).toBeVisible();

  await sandbox.heal();
  await app.pressId('benefits.planProgress.retry');
  await expect(app.byId('benefits.planProgress.deductible')).toContainText(deductiblePaid());

  // A 404 means that there is no progress to show. The message appears as before, but without a
  // retry button, since trying again would not help. Choosing Daniel, whose figures this test has
  // not read yet, brings the request that meets it.
  await sandbox.fail({ kind: 'status', operation: PLAN_PROGRESS, status: 404 });
  await selectMember(app, 'Daniel Alvarez');
  await expect(alert).toBeVisible();
  await expect(app.byId('benefits.planProgress.retry')).toHaveCount(0);
});

test('a search leads through suggestions, results and filters to details; the index to costs and limits', async ({
  app,
}) => {
  await app.signIn('maria.alvarez', '/benefits/landing');
  await app.pressId('benefits.landing.MED');
  const input = app.byId('benefits.search.input');
  await input.fill('therapy');
  const suggestions = app.byId('searchSuggestions.container').getByRole('button');
  await expect(suggestions).toHaveCount(4);
  await app.press('Show More');
  await expect(suggestions).toHaveCount(6);

  await input.press('Enter');
  await app.sees('6 results for "therapy"');
  const results = app.byId('benefits.benefitNlpSummary.summaryDetailPress');
  await expect(results.filter({ hasText: 'Massage Therapy' })).toContainText('Not Covered');

  // One filter is already on and gives the six results above. Clearing it gives twelve, and Home
  // alone gives four. The button's label is awaited after each change, so the selection is applied
  // only when the count has caught up.
  await app.press('Filter (1)');
  const apply = app.byId('benefitsNlp.refine.button.applySelections');
  await app.press('Clear All');
  await expect(apply).toHaveText('View 12 Results');
  await app.page.getByRole('checkbox', { name: 'Home' }).click();
  await expect(apply).toHaveText('View 4 Results');
  await apply.click();
  await expect(results).toHaveCount(4);

  // Counts from zero, so this is the second of the four results.
  await results.nth(1).click();
  await expect(app.byId('benefitsNlp.details.costShares')).toContainText('40%');
  // The same service costs 40% before this switch and $35 after it, so the two checks prove that
  // the cost shares follow the chosen network.
  await app.press('In Network');
  await expect(app.byId('benefitsNlp.details.costShares')).toContainText('$35');
  await app.back();
  await input.fill('physical');
  // Enter is pressed instead of clicking, since the next lines check the focus: it must land on
  // the result count, and after Cancel on the categories.
  await suggestions.first().press('Enter');
  await expect(app.page.locator(':focus')).toContainText(/results? for/);
  await app.control('Cancel').press('Enter');
  await expect(app.page.locator(':focus')).toContainText('Browse by Category');

  await app.press('Covered Services');
  await app.byId('benefits.index.search').fill('physical th');
  await app.press('View benefit Physical Therapy');
  await app.sees(/Copay.*\$35/);
  // With a limit of 30 visits, none used leaves 30 and one used leaves 29. The pattern accepts
  // both states, including "1 visit" in the singular.
  await expect(app.byId('benefits.serviceLimit')).toContainText(/Used[01] visits?Remaining(29|30) visits/);
});

test('a plan document opens as a PDF, and vision prices and limits show', async ({ app }) => {
  await app.signIn('maria.alvarez', '/benefits/landing');
  await app.pressId('benefits.landing.VSN');
  await app.press('Eye Exams');
  await app.sees('$10 copay');
  await app.sees('Up to $45 back');
  await expect(app.byId('benefits.visionServiceLimit')).toContainText('Once every calendar year');

  // Only the subscriber has had glasses, but not yet at the start of a year.
  const hadGlasses = claimsFor(maria, maria, 'frames').some(countsThisYear);
  // A claim for frames in this year turns the expected text into "FramesEligibleNo", otherwise it
  // is "FramesEligibleYes". Daniel has no such claim, so his answer is fixed.
  await expect(app.byId('benefits.visionServiceLimit')).toContainText(`FramesEligible${hadGlasses ? 'No' : 'Yes'}`);
  await selectMember(app, 'Daniel Alvarez');
  await expect(app.byId('benefits.visionServiceLimit')).toContainText('FramesEligibleYes');

  await app.pressId('benefits.visionBenefitSummary.visionBenefitDropDown');
  await app.press('Medical Eye Care');
  await app.press('Done');
  await app.sees('Diabetic Eye Care');
  // The limits belong to routine vision care and must disappear once medical eye care is chosen.
  await expect(app.byId('benefits.visionServiceLimit')).toHaveCount(0);

  await app.press('Vision Summary of Benefits');
  await app.closeDocument('Vision Summary of Benefits.pdf');
  await app.press('Download the list');
  await app.closeDocument('Preferred_Providers.pdf');
});

test('a saved essential extra shows as chosen, and a confirmed benefit as submitted', async ({ app, sandbox }) => {
  await app.signIn('walter.brandt', '/benefits/landing');
  await app.press('Essential Extras');
  await app.press('Healthy Groceries');
  await app.press('I have a qualifying chronic condition');
  // Fails the first save only. The choice is then made and confirmed a second time, which must
  // succeed without leaving the page.
  await sandbox.fail({ kind: 'status', operation: 'INSERT_ESSENTIAL_EXTRAS', status: 500, times: 1 });
  await app.press('Choose This Benefit');
  await app.press(/^Confirm$/);
  await app.sees('We couldn’t save your choice');

  await app.press('Choose This Benefit');
  await app.press(/^Confirm$/);
  await expect(app.byId('benefits.extras.HEALTHY_GROCERIES')).toContainText('Chosen');
  // Leaving the extras and opening them again shows that the choice outlives the screen on which
  // it was made.
  await app.back();
  await app.press('Essential Extras');
  await expect(app.byId('benefits.extras.HEALTHY_GROCERIES')).toContainText('Chosen');

  await app.back();
  await app.press('Supplemental Benefits');
  await app.press('Healthy Meals');
  await app.press('Check Benefit Status');
  await app.press('Download the form');
  await app.closeDocument('Self-Confirmation Form.pdf');
  await app.press('Check Benefit Status');
  await app.press('I have a qualifying chronic condition');
  await app.press('Submit');
  await app.sees('Your request was submitted');

  await app.link('/benefits/landing');
  await app.pressId('benefits.landing.MED');
  await expect(app.byId('benefits.planProgress.deductible')).toBeVisible();
  // The documents move down for as long as the cards above them load.
  await settle(app.page);
  // Pressing the name of a document in the summary should scroll to the documents, so what is
  // checked is the position in the viewport, not mere presence.
  await app.byId('benefits.summary').getByText('Evidence of Coverage').first().click();
  await expect(app.byId('benefits.planDocuments')).toBeInViewport();
});

test('a new Medicare member is shown her plan, its costs and the welcome video', async ({ app }) => {
  await app.signIn('nora.lindqvist');
  await app.press('Get to know your benefits');
  const onboarding = app.byId('onboarding.benefits');
  await expect(onboarding).toContainText('Welcome to Medicare');
  await expect(onboarding).toContainText('Group numberM10091');
  await expect(onboarding).toContainText('Specialist VisitIn Network$50.00 per visit');
  await expect(app.byId('onboarding.benefits.video')).toBeVisible();

  await app.press('Essential Extras');
  // Following the link must close the welcome page, not open the extras beneath it.
  await expect(onboarding).toHaveCount(0);
  await expect(app.byId('benefits.landing.essentialExtras')).toBeVisible();
});

test('a new Medicaid member is shown five things that the app does', async ({ app, sandbox }) => {
  // Set before the sign-in, so that the member's first screen already follows the flag.
  await sandbox.setFlags('nia.carver', { ORGAN_DONOR_REGISTRY: false });
  await app.signIn('nia.carver');
  await app.press('Get the Most Out of Your Account');
  // A list of patterns fixes the number and the order of the sections as well as their text: a
  // sixth section or a swapped pair would fail.
  await expect(app.page.getByTestId(/^medicaidOnboarding\.section\./)).toHaveText([
    /answers/,
    /primary care/,
    /claims/,
    /Find care/,
    /ID card/,
  ]);
  await app.press('Follow your claims');
  await app.sees('See the care your providers billed');
  await app.press('Done');
  await expect(app.byId('onboarding.benefits')).toHaveCount(0);
});

test('a retiree’s search leads from its field to the services, and from the clear mark back to the field', async ({
  app,
}) => {
  await app.signIn('ruth.okafor');
  await app.menu('Benefits');
  await app.pressId('benefits.landing.MED');
  await app.press('Covered Services');
  const search = app.byId('benefits.search.input');
  await search.fill('speech');
  await app.control('Clear search').press('Enter');
  // Clearing empties the field and must hand the focus back to it, so that a keyboard user can
  // type the next search at once.
  await expect(search).toBeFocused();
  await search.fill('speech');
  await app.control('Speech Therapy').press('Enter');
  await expect(app.page.locator(':focus')).toContainText('Speech Therapy');
});
