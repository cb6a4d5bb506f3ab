/*
 * Exercises a provider's page and what opens from it: hours, affiliations, costs, reviews,
 * reports, alerts and the care team. The usual path is to sign in, fill the results with
 * `listProviders` and a query, open a provider by name, and then return layer by layer, so the
 * number of `back` calls has to match the screens opened. Failures are set on the sandbox by
 * operation name and hold until `heal`, unless limited by `times`; they must be in place before
 * the press that sends the request.
 */
import { AppUrl } from '@core/models';

import { listProviders, openDoctor, openProvider } from './support/finder';
import { leaveWhileWaitingFor } from './support/lateAnswer';
import { expect, test } from './support/test';

test('the link to a doctor’s other locations comes late and moves nothing', async ({ app }) => {
  // An element without a box gives NaN, which carries through the subtraction below.
  const topOf = async (id: string) => (await app.byId(id).boundingBox())?.y ?? NaN;
  // The page may still be sliding in.
  const measure = async (id: string) => (await topOf(id)) - (await topOf('dismiss'));
  // Both are measured from the close button, so a sliding page doesn't count as movement: with the
  // phone at 300 and the button at 20 the distance is 280, and after a slide of 40 it is still 340
  // − 60 = 280.
  const measureAll = () => Promise.all(['overviewTab', 'providerContactInfo.phone'].map(measure));
  let before: number[] = [];
  await app.signIn('owen.castell');
  await leaveWhileWaitingFor(
    app,
    'care/v2/providers/locations',
    () => openDoctor(app, 'Priya Raman'),
    async () => {
      await app.byId('providerContactInfo.phone').waitFor();
      // What else the page shows may still be arriving.
      await expect(async () => {
        // `toPass` repeats the block until two readings in a row agree. `before` is declared
        // outside, so the last, settled reading is what the final check compares with.
        before = await measureAll();
        expect(await measureAll()).toEqual(before);
      }).toPass();
    },
  );
  // The link has to be there before measuring again; otherwise the positions would be compared
  // before anything could have moved them.
  await expect(app.byId('providerDetails.viewLocations')).toBeVisible();
  expect(await measureAll()).toEqual(before);
});

test('a doctor opens over the results, and an affiliation over the map', async ({ app, sandbox }) => {
  await app.signIn('owen.castell');
  await listProviders(app, 'specialtyCode=25');
  // The press asks ahead of the screen, which asks again if that has failed by then.
  await sandbox.fail({ kind: 'status', operation: 'GET_CARE_PROVIDER_DETAILS_V2', status: 500 });
  await openProvider(app, 'Ursula Rosenthal');
  await app.byId('dismiss').waitFor();
  await app.sees('Try Again');
  await sandbox.heal();
  // The retry now gets the doctor but not the other locations. The page must then show the address
  // and simply leave out the link, without falling back to an error.
  await sandbox.fail({ kind: 'status', operation: 'GET_CARE_PROVIDER_OTHER_LOCATIONS_V2', status: 500 });
  await app.press('Try Again');
  await app.sees('1200 Wellness Way, Sacramento, CA 95814');
  await expect(app.byId('providerDetails.viewLocations')).toHaveCount(0);

  await app.pressId('providerOverview.allHours');
  await app.sees('08:00 am - 05:00 pm');
  await app.pressId('share');
  await app.sees(/Phone: 800-555-/);
  await app.press('Close');
  // The press is handed over as a function, so `openMap` decides when it happens.
  await app.openMap(() => app.pressId('providerContactInfo.directions'));

  await app.pressId('providerQuickFacts.specialty');
  await app.sees(/^Providers of this specialty/);
  await app.back();
  await app.pressId('providerOverview.INSURANCE_PLANS');
  await app.sees('Choice PPO 1500');
  await app.back();
  await app.pressId('moreDetailsTab');
  await app.pressId('providerMoreDetailsItem.stateLicense.link');
  await app.sees(/^A license number names the state/);
  await app.back();
  await app.pressId('overviewTab');

  await app.pressId('providerOverview.AFFILIATIONS');
  await app.pressId('providerAffiliations.sort');
  await app.press(/Z to A/);
  await app.press('Apply');
  await app.pressId('providerAffiliations.filter');
  await app.press(/Hospitals/);
  await app.press('Apply');
  // The hospital filter has to leave exactly one affiliation, the one opened next.
  await expect(app.byId(/^providerAffiliations\.affiliation/)).toHaveCount(1);
  await app.press(/Valley Mercy Hospital/);
  await app.sees('Open 24 hours/7 days a week');
  await expect(app.byId('mapDrawer')).toBeVisible();

  // Three layers are closed in turn: the hospital, the list of affiliations and the doctor.
  await app.back();
  await app.back();
  await app.back();
  await expect(app.byId('searchResultsContent.count')).toBeVisible();
  // Being in the viewport is more than being in the list: the results must have kept their scroll
  // position.
  await expect(app.byId(/^providerCard/).filter({ hasText: 'Ursula Rosenthal' })).toBeInViewport();
});

test('costs follow the procedure, and a service that fails keeps the last estimate', async ({ app, sandbox }) => {
  await app.signIn('owen.castell');
  await listProviders(app, 'procedureCode=mri');
  await openProvider(app, 'Valley Mercy Hospital');
  await app.pressId('costEstimateTab');
  await app.sees('$2,030.00');
  await app.pressId('aboutProcedure');
  await app.sees(/how to prepare/);

  // The text on the procedure, the hospital's page and the results are left one after the other
  // before a different search begins.
  await app.back();
  await app.pressId('dismiss');
  await app.back();
  await listProviders(app, 'specialtyCode=25');
  await app.pressId('providerCard.cost');
  // A locator is looked up afresh at each check, so this one serves for the estimate before and
  // after the failure.
  const costs = app.byId('costInformation.costs');
  await app.press(/Lab Tests/);
  await expect(costs).toContainText('$385.00');
  // Set after $385.00 has been shown, so that there is a loaded estimate to keep. The second
  // procedure must bring the message while the old amount stays.
  await sandbox.fail({ kind: 'status', operation: 'GET_CARE_COST_DETAIL', status: 500 });
  await app.press(/Vaccination/);
  await app.sees(/could not estimate this cost/);
  await expect(costs).toContainText('$385.00');
});

test('reviews are read, sorted and added, also after a failure', async ({ app, sandbox }) => {
  await app.signIn('walter.brandt');
  await listProviders(app, 'specialtyCode=25');
  await openProvider(app, 'Kofi Gutierrez');
  // Stands for whichever review is first at the time of the check, which is how it can show the
  // effect of both sending and sorting.
  const first = app.byId('reviewCard.review').first();
  await app.pressId('providerRatingsDetails.ratingsCount');
  await expect(first).toBeVisible();
  await app.back();
  await app.pressId('providerRatingsDetails.addReview');
  await app.byId('addReview.question.4').fill('Listened to me.');
  // Text alone is not enough: the rating, the recommendation and the terms are still open.
  await expect(app.byId('addReview.send')).toBeDisabled();
  // Whether the member may write is not asked again while they do.
  await sandbox.fail({ kind: 'status', operation: 'GET_CARE_REVIEW_PERMISSIONS', status: 500 });
  await app.pressId('addReview.viewTerms');
  await app.back();
  await sandbox.heal();
  await app.page.getByRole('radio', { name: /^4/ }).first().click();
  await app.pressId('recommend-thumb_up');
  await app.pressId('addReview.terms');
  await sandbox.fail({ kind: 'status', operation: 'ADD_CARE_PROVIDER_REVIEW', status: 500 });
  // This attempt fails on the server. The form must keep its entries, since the later press sends
  // them without filling anything in again.
  await app.pressId('addReview.send');
  await app.sees(/could not be sent/);
  await sandbox.heal();
  // Just one request is lost this time, and a single press must still lead to "done": no message
  // is expected and no second press is made.
  await sandbox.fail({ kind: 'lost', operation: 'ADD_CARE_PROVIDER_REVIEW', times: 1 });
  await app.pressId('addReview.send');
  await app.pressId('addReview.done');

  await app.pressId('providerRatingsDetails.ratingsCount');
  // The new review comes first in the initial order, so sorting by the oldest must put another in
  // its place.
  await expect(first).toContainText('Listened to me.');
  await app.pressId('providerReviews.sort');
  await app.press(/Oldest/);
  await expect(first).not.toContainText('Listened to me.');

  // The doctor lies beneath, opened over the results, and has a Back of its own.
  await app.pressId('app.tab.CLAIMS_TAB');
  await expect(first).toHaveCount(0);
});

test('each way to a review from a comparison asks whether it may be written', async ({ app, sandbox }) => {
  await app.signIn('walter.brandt');
  await listProviders(app, 'specialtyCode=25');
  await app.press('Compare');
  await openProvider(app, 'Kofi Gutierrez');
  await openProvider(app, 'Alder Family Medicine');
  for (const visit of [1, 2]) {
    await app.byId(/addRating$/).click();
    // The count grows with the visits, 1 and then 2. A permission remembered from the first visit
    // would leave it at 1 and fail the second round. Polling allows for a request that leaves
    // after the click.
    await expect.poll(async () => (await sandbox.requests('GET_CARE_REVIEW_PERMISSIONS')).length).toBe(visit);
    await app.back();
  }
});

test('the rating site opens with its ratings and signed in, and a report that fails keeps its text', async ({
  app,
  sandbox,
}) => {
  await app.signIn('owen.castell');
  await listProviders(app, 'specialtyCode=25');
  await openProvider(app, 'Priya Raman');
  await app.pressId('providerRatingsDetails.ratingsCount');
  await app.sees('Provider Reviews');
  await app.page.frameLocator('iframe').locator('body').waitFor();
  await app.back();
  await app.pressId('providerRatingsDetails.addReview');
  // The count covers the whole session, including the earlier look at the ratings, so exactly one
  // sign-on request may have been made by now.
  await expect.poll(async () => (await sandbox.requests('GET_CARE_RATE_PROVIDER_SSO')).length).toBe(1);
  await app.page.frameLocator('iframe').locator('body').waitFor();
  await app.back();

  await app.pressId('reportIncorrectData.report');
  await app.byId('reportIncorrectDataForm.firstName').fill('Owen');
  await app.byId('reportIncorrectDataForm.lastName').fill('Castell');
  await app.byId('reportIncorrectDataForm.phoneNumber').fill('9165550142');
  const text = app.byId('reportIncorrectDataForm.correctedInformation');
  await text.fill('They have moved.');
  await sandbox.fail({ kind: 'status', operation: 'REPORT_CARE_INCORRECT_PROVIDER', status: 500 });
  await app.pressId('reportIncorrectDataForm.send');
  await app.sees(/could not be sent/);
  await expect(text).toHaveValue('They have moved.');
  await sandbox.heal();
  // Nothing is typed again: this second attempt relies on the form having kept all its fields
  // through the failure.
  await app.pressId('reportIncorrectDataForm.send');
  await app.sees(/We will check this provider/);
});

test('several alerts lead to the notices', async ({ app }) => {
  await app.signIn('devon.pike', AppUrl.FIND_CARE_SEARCH);
  // The alerts come with the member who signs in; nothing in the test creates them.
  await app.pressId('view-all-alerts');
  await expect(app.control(/^Messages/)).toBeVisible();
});

test('one alert can be dismissed, and the medical group be given up', async ({ app }) => {
  await app.signIn('lena.voss');
  await app.press('Not Now');
  await app.link(`${AppUrl.FIND_CARE_SEARCH}?specialtyCode=60`);
  // The search asks for a place first, and the results are counted once the ZIP code has been
  // picked.
  await app.byId('changeLocationByCityZip.query').fill('95814');
  await app.press('95814');
  await app.byId('searchResultsContent.count').waitFor();
  await app.back();
  await listProviders(app, 'providerTypeCodes=D');
  // The alert is awaited before it is closed, so that its absence afterwards is due to the press.
  await app.sees(/GanVire/);
  await app.press(/^(Close|Dismiss)/);
  await app.doesNotSee(/GanVire/);

  await app.back();
  await listProviders(app, 'specialtyCode=25');
  const count = app.byId('searchResultsContent.count');
  // Remembers the count under the member's own medical group. `textContent` is typed as possibly
  // null, hence the empty string. The test needs the two counts to differ.
  const own = (await count.textContent()) ?? '';
  await app.pressId('searchResultsContent.filters');
  await app.pressId('viewAllButton');
  await app.pressId('primeGroupFilter');
  await app.press(/^No Preference/i);
  // Filters are nested: the group is applied in its own list, `back` leaves the full set of
  // filters, and the second "apply" runs the search.
  await app.pressId('applyButton');
  await app.back();
  await app.pressId('applyButton');
  await expect(count).not.toHaveText(own);
});

test('the care team and the appointments are in the menu, and a doctor opens from the team', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.menu('Manage Appointments');
  await app
    .byId(/^manageAppointmentItem\./)
    .first()
    .waitFor();
  await app.menu('My Care Team');
  // The prefix picks out entries whose id begins with PR, such as `careTeamItem.PR100387`, and
  // passes over other kinds in the team.
  await app
    .byId(/^careTeamItem\.PR/)
    .first()
    .click();
  await app.byId('providerOverview.hours').waitFor();
  await app.back();
  await expect(app.byId('myCareTeam.edit')).toBeVisible();
});

test('the map behind a doctor’s page answers, and the page closes once it fills the screen', async ({ app }) => {
  await app.signIn('carla.reyes');
  await app.link(`${AppUrl.FIND_CARE_SEARCH}?providerId=PR100387`);
  // A click needs its target uncovered, so this also proves that the doctor's page leaves the map
  // free to use.
  await app.press('Zoom in');
  await app.byId('providerOverview.hours').scrollIntoViewIfNeeded();
  await app.pressId('dismiss');
  // Closing the page must take the map with it, not uncover it.
  await expect(app.byId('mapDrawer')).toHaveCount(0);
});
