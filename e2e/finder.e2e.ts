/*
 * Drives the care search in a browser from the search box, the quick links, the home screen, the
 * benefits and web links, and checks which results, messages and screens follow. The tests sign in
 * as a named member, act through the App helper and look at the page by label or test id. Where
 * the traffic matters too, the sandbox lists the requests sent for an operation, or makes one fail
 * until it is healed. Within a test the steps build on each other, as the chosen member, plan and
 * place carry over from one to the next.
 */
import { AppUrl } from '@core/models';

import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

/**
 * Finds the button in English or Spanish, as the first test presses it before and after the
 * language changes. The pattern spans the whole label but leaves its middle open, so that "Medical
 * Coverage" fits as well as a label with further kinds of care in between.
 */
const openPlans = (app: App) => app.press(/^(Medical.* Coverage|Cobertura .*médica.*)$/i);

/** Looks into the list of plans, whose button only says what the chosen one covers. */
async function expectPlan(app: App, name: string): Promise<void> {
  // The list must be closed at this point, and is closed again at the end by cancelling, so the
  // check changes nothing and can be repeated on the same screen.
  await openPlans(app);
  await expect(app.page.getByRole('radio', { name })).toBeChecked();
  await app.press(app.say('Cancel', 'Cancelar'));
}

test('the first visit asks for whom, and the search follows the member to another plan', async ({ app, sandbox }) => {
  await app.signIn('carla.reyes', AppUrl.FIND_CARE_SEARCH);
  await app.press(/Luis Reyes/);
  await expect(app.control('For Luis')).toBeVisible();

  await openPlans(app);
  await app.press(/Platinum HMO 250/);
  await app.press('Select Plan');
  // The new plan does not cover Luis.
  await app.press('For Carla');
  await expect(app.control(/Luis Reyes/)).toBeDisabled();
  // The list of members offers a way back to the plans. Cancelling there has to leave Carla as the
  // member, which the next press on "For Carla" depends on.
  await app.press('Change Plan');
  await expect(app.control('Select Plan')).toBeVisible();
  await app.press('Cancel');
  await app.press('For Carla');
  await app.press(/Ana Reyes/);

  // Leaves the search for another tab and comes back by link, so that the member and plan found
  // afterwards must have been kept outside the screen itself.
  await app.tab('Claims');
  await app.link(AppUrl.FIND_CARE_SEARCH);
  await expect(app.control('For Ana')).toBeVisible();
  await expectPlan(app, 'Platinum HMO 250');
  // One request for the whole test so far: neither the new plan, the new member nor the return to
  // the search may load the basics again.
  expect(await sandbox.requests('GET_CARE_BOOTSTRAP')).toHaveLength(1);

  // All of it outlives a change of language.
  await app.menu('App Language');
  await app.press('Español');
  // The helper is told of the new language by hand, once the app has been switched. From here on
  // the labels are Spanish, and expectPlan gives app.say a word in each language for its Cancel
  // button.
  app.language = 'ES';
  await app.link(AppUrl.FIND_CARE_SEARCH);
  await expect(app.control('Para Ana')).toBeVisible();
  await expectPlan(app, 'Platinum HMO 250');
  await expect(app.control('Dirección de casa')).toBeVisible();
});

test('the place is the home, the device, a ZIP code or a street address', async ({ app, context }) => {
  await app.signIn('walter.brandt', AppUrl.FIND_CARE_SEARCH);
  await app.press('Home Address');
  await app.press('Use My Current Location');
  // The browser has not been granted the location yet, so the first press must end in an
  // explanation and not in a place.
  await app.sees(/let the app use your location/);

  // Both the permission and a position have to be in place before the button is pressed again,
  // since the app asks the browser for them at that press.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 40.68, longitude: -73.98 });
  await app.press('Use My Current Location');
  await app.press('Near Me');

  await app.press('City, State or ZIP Code');
  await app.byId('changeLocationByCityZip.query').fill('11217');
  await app.press('11217');
  // The first press takes the match for the typed ZIP code. The second is on the control that now
  // shows this place, as with "Near Me" above, and brings back the kinds of place to choose from.
  await app.press('11217');

  await app.press('Street Address');
  await app.press('Another Address');
  await app.byId('streetAddress').fill('1 Elm St');
  await app.byId('cityStateInputfield').fill('Alba');
  await app.press('Albany, NY');
  await app.byId('zipCodeInputField').fill('12207');
  await app.press('Continue');
  await expect(app.control('1 Elm St')).toBeVisible();
});

test('a member without a plan to search in is told whom to ask', async ({ app }) => {
  await app.signIn('ian.mercer');
  await app.tab('Care');
  await app.press(/^Find care/i);
  await app.sees(/Find care is not available/);
  await app.press('contact us');
  await app.byId('commonui.webview').waitFor();
});

test('a member whose medical care is with a partner is sent there', async ({ app }) => {
  await app.signIn('simon.keller', AppUrl.FIND_CARE_SEARCH);
  await app.sees(/^Your medical benefits are with Ostrel Health/);
});

test('another search can be typed over the results, and a question goes where it says', async ({ app, sandbox }) => {
  await app.signIn('owen.castell', AppUrl.FIND_CARE_SEARCH);
  await expect(app.control('Home Address')).toBeVisible();
  await app.byId('lookupSearch.query').fill('derm');
  await app.press('Dermatology');
  await app.byId('searchResultsContent.count').waitFor();
  // Typing four letters and picking a suggestion may cost one specialty search only, not one for
  // every letter.
  expect(await sandbox.requests('SEARCH_CARE_SPECIALTY_V2')).toHaveLength(1);

  await app.byId('lookupSearch.query').fill('cardio');
  await app.press('Cardiology');
  // Results of the first search were on the screen when the typing began, so a visible count alone
  // would not tell the two searches apart. The emptied field shows that the suggestion was taken.
  await expect(app.byId('lookupSearch.query')).toHaveValue('');
  await app.byId('searchResultsContent.count').waitFor();

  // A name is searched for among providers of every type, and is about none of them.
  await app.byId('lookupSearch.query').fill('Thorne');
  await expect(app.byId('searchResultsContent.filters')).toHaveCount(0);
  await app.press(/^View All Providers Named/);
  await app.byId('searchResultsContent.count').waitFor();
  // Checked only after the count has appeared: before that, notes would be absent from results
  // that had not arrived.
  await expect(app.byId('searchResultsContent.footNotes')).toHaveCount(0);

  await app.back();
  await app.press(/^Try Our New Search/);
  await app.byId('lookupSearch.query').fill('MRI in Oakland');
  await app.byId('lookupSearch.query').press('Enter');
  // The town named in the question takes the place of the home address that the earlier searches
  // used.
  await expect(app.control('Oakland, CA')).toBeVisible();
  // The place can be on the screen before the request has been recorded, hence the polling. How
  // many requests the question takes is left open.
  await expect.poll(async () => (await sandbox.requests('SEARCH_CARE_TCC_MEDICAL')).length).toBeGreaterThan(0);
});

test('matches that hardly need scrolling can be read to their end', async ({ app, page }) => {
  await page.setViewportSize({ width: 390, height: 650 });
  await app.signIn('owen.castell', AppUrl.FIND_CARE_SEARCH);
  await app.byId('lookupSearch.query').fill('transp');
  const last = app.byId('lookupSearch.primaryCare');
  // A turn of the wheel goes to whatever is under the pointer, so the pointer is first moved over
  // the matches.
  await last.hover();
  await page.mouse.wheel(0, 300);
  // The wheel call returns before the scrolling is over. Only after it has settled does the full
  // height of the last match, ratio 1, have to be in view.
  await settle(page);
  await expect(last).toBeInViewport({ ratio: 1 });
});

test('procedures, a quick link and urgent care each lead to their results', async ({ app }) => {
  await app.signIn('owen.castell', AppUrl.FIND_CARE_SEARCH);
  // Goes back at the end, so each search must start from the screen that the next one needs. The
  // second pattern is the count unless a caller passes another, as the procedures do to see a
  // cost.
  const isFound = async (title: string, more = /^Showing 1–/) => {
    await app.sees(title);
    await app.sees(more);
    await app.back();
  };
  await app.press('MRI and CT Scans');
  await isFound('MRI and CT Scans', /Your Estimated Cost: \$/);
  await app.press('Family Medicine');
  await isFound('Family Medicine');
  await app.press(/^Urgent Care For needs/);
  await isFound('Urgent Care');
  await app.press(/^Get Care Now/);
  await app.press('Find an Emergency Room');
  await isFound('Emergency Room');
  // The emergency rooms were opened one screen deeper, from "Get Care Now". The step back in
  // isFound ends there, and this one returns to the search.
  await app.back();
  await app.byId('lookupSearch.query').fill('cleaning');
  await app.press(/Cleaning/);
  await isFound('Cleaning', /Your Estimated Cost: \$/);
  await app.byId('lookupSearch.query').fill('27447');
  await app.press('Knee Replacement (27447)');
  await isFound('Knee Replacement');
});

test('the list of procedures and the programs near the member open in full', async ({ app }) => {
  await app.signIn('owen.castell', AppUrl.FIND_CARE_SEARCH);
  await app.press('View More');
  await app.press('Compare Costs: Knee Replacement');
  await app.sees(/^Showing 1–/);
  await app.sees(/Your Estimated Cost: \$/);
  await app.back();
  // Two steps back, from the results to the full list of procedures and from there to the search
  // with its programs.
  await app.back();
  await app.pressId('programs.viewAll');
  await app.sees('Riverbend Depot Clinic');
});

test('the home screen, the benefits and an old web link each lead to what they name', async ({ app, sandbox }) => {
  await app.signIn('owen.castell');
  await app.press('Got it');
  await app.press('No, thanks');
  await app.press('Find lower-cost care');
  await app.byId('searchResultsContent.count').waitFor();
  const [primaryCare] = await sandbox.requests('SEARCH_CARE_SPECIALTY_V2');
  // Only this flag is compared, so the rest of the request body may change without breaking the
  // test.
  expect(primaryCare).toMatchObject({ body: { searchCriteria: { ableToServeAsPcp: true } } });

  await app.link('/benefits/landing');
  await app.pressId('benefits.landing.MED');
  await app.byId('benefits.search.input').fill('therapy');
  await app.byId('benefits.search.input').press('Enter');
  await app.press('View Procedures');
  await app.press(/^Physical Therapy/);
  await app.press('Continue');
  await app.sees(/Your Estimated Cost: \$/);

  await app.link('/providerfinder?splty=43&mbrUid=c2001');
  await app.sees('Bones and Joints');
  await app.sees(/^Showing 1–/);

  const card = app.byId(/^providerCard\.PR/).first();
  // Cuts the card's test id down to the provider's own id, so "providerCard.PR100387" would give
  // "PR100387", which the link below needs.
  const id = (await card.getAttribute('data-testid'))?.replace('providerCard.', '');
  // Set before the link is opened, because that is when the details are fetched. The failure has
  // no number of times, so it lasts until the sandbox is healed.
  await sandbox.fail({ kind: 'status', operation: 'GET_CARE_PROVIDER_DETAILS_V2', status: 500 });
  await app.link(`${AppUrl.FIND_CARE_SEARCH}?providerId=${id}`);
  await expect(app.control(/^Try again/i)).toBeVisible();
  await sandbox.heal();
  await app.press(/^Try again/i);
  await app.byId('addToCareTeam').waitFor();
  // The same path without a provider has to show the search itself again, and not the details
  // opened last.
  await app.link(AppUrl.FIND_CARE_SEARCH);
  await expect(app.control('Home Address')).toBeVisible();
});

test('a question finds similar searches, and a failed opinion on it keeps the answers', async ({ app, sandbox }) => {
  await app.signIn('owen.castell', AppUrl.FIND_CARE_SEARCH);
  await app.byId('lookupSearch.query').fill('qwerty');
  // Anchored at both ends: the emergency numbers must close the message even when nothing was
  // found.
  await app.sees(/^Nothing fits.*In an emergency, call 911\. In a crisis, call or text 988\.$/);
  await app.press(/^Try Our New Search/);
  await app.byId('lookupSearch.query').fill('physical therapy in Oakland');
  await app.pressId('freeTextSearchSuggestions.suggestion0');
  await app.pressId('viewList');
  await app.press('View Similar Searches');
  await app.page.getByRole('dialog').getByTestId('0').click();
  await app.byId('searchResultsContent.count').waitFor();

  await app.press('Give Feedback on This Search');
  await app.byId('suggestionFeedback').fill('More pictures');
  await sandbox.fail({ kind: 'status', operation: 'SUBMIT_CARE_FEEDBACK', status: 500 });
  await app.press('Send');
  await app.press('Okay');
  // The failed attempt must leave the text in its field, so that the second press on "Send" has
  // something to send.
  await expect(app.byId('suggestionFeedback')).toHaveValue('More pictures');
  await sandbox.heal();
  await app.press('Send');
  await app.sees('Thank you. Your feedback has been sent.');
});
