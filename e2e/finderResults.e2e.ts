/*
 * Opens searches by link and checks the list, the map, the filters and the comparison of
 * providers. The tests share three small helpers: one starts a search from a query string, the
 * others find the count and the provider cards anew each time they are used. A change in the
 * results is mostly shown by reading the count or the order first, acting, and then waiting for
 * something different. Failures come from the sandbox and last until it is healed.
 */
import { AppUrl } from '@core/models';

import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

/**
 * Skips the typing: the query names the specialty, and the results open directly for the signed-in
 * member.
 */
const search = (app: App, query: string) => app.link(`${AppUrl.FIND_CARE_SEARCH}?${query}`);
const count = (app: App) => app.byId('searchResultsContent.count');
/**
 * Takes only cards whose id begins with PR. The comparison below uses the wider /^providerCard/
 * and narrows it by name.
 */
const cards = (app: App) => app.byId(/^providerCard\.PR/);

test('filters change the results and their number until they are taken back, and a new search starts clean', async ({
  app,
}) => {
  await app.signIn('walter.brandt');
  await search(app, 'specialtyCode=25');
  await app.pressId('searchResultsContent.filters');
  await app.pressId('languageCodes');
  await app.press('Spanish');
  // Leaves the list of languages for the filters. Nothing has been applied yet; that takes the
  // button below.
  await app.back();
  await app.pressId('acceptsNewPatients');
  await app.pressId('applyButton');
  await expect(count(app)).toHaveText('Showing 1–2 of 2');
  await app.press('Filters (2)');
  await app.page.getByRole('group', { name: 'Languages: Spanish' }).getByRole('button').click();
  // Leaving without applying keeps the results and their filters.
  await app.back();
  // Still two, as the removal of Spanish was never applied. It is taken out once more, and this
  // time applied, which leaves one filter and another count.
  await app.press('Filters (2)');
  await app.page.getByRole('group', { name: 'Languages: Spanish' }).getByRole('button').click();
  await app.pressId('applyButton');
  await expect(app.control('Filters (1)')).toBeVisible();
  await expect(count(app)).not.toHaveText('Showing 1–2 of 2');

  await app.back();
  // The same specialty as before, so that a filter kept from the last search would be noticed.
  await search(app, 'specialtyCode=25');
  await expect(app.control('Filters')).toBeVisible();
});

test('two providers are compared, one part fails alone, and one of them is replaced', async ({ app, sandbox }) => {
  await app.signIn('devon.pike');
  await search(app, 'specialtyCode=43');
  await app.pressId('viewList');
  await app.press('Compare');
  // One is picked on the map, the other in the list.
  await app.pressId('searchResults.notch');
  await app.byId('searchResults.map').getByRole('button', { name: 'Irene Dubois' }).press('Enter');
  await expect(cards(app)).toHaveCount(1);
  await app.sees('Tap to Select');
  // The press brings the card into view first, which would end the list's way down.
  await settle(app.page);
  // Playwright clicks the middle of an element by default. This aims near the card's upper left
  // corner instead.
  await cards(app).click({ position: { x: 60, y: 20 } });
  // Beside the pins the map brings the list back.
  await app.byId('searchResults.map').click({ position: { x: 200, y: 20 } });
  // Has to be set before the second provider is chosen, since that opens the comparison and loads
  // its parts. The cost and the plans must appear regardless.
  await sandbox.fail({ kind: 'status', operation: 'GET_CARE_PROVIDER_AFFILIATIONS', status: 500 });
  await app
    .byId(/^providerCard/)
    .filter({ hasText: 'Nikhil Haugen' })
    .click();
  await app.sees('$50.00');
  await app.pressId('compareProviderInfo.plans-0');
  await app.sees('Gold PPO 750');
  await app.press('Close');
  // One for each of the two providers. After healing, a retry repairs only its own side, so one is
  // left.
  await expect(app.byId('pfInlineError.retry')).toHaveCount(2);
  await sandbox.heal();
  await app.pressId('pfInlineError.retry');
  await expect(app.byId('pfInlineError.retry')).toHaveCount(1);

  await app.press('Replace');
  // Nikhil Haugen stays and the other place is free, to be filled from the list.
  await app.sees('Compare Nikhil Haugen with…');
  await app
    .byId(/^providerCard/)
    .filter({ hasText: 'Oscar Thorne' })
    .click();
  await app.sees('Compare Providers');
  await expect(app.byId(/^compareSelectedProvider/)).toHaveCount(2);
});

test('the member’s own medical group is chosen until they give it up', async ({ app }) => {
  await app.signIn('carla.reyes', AppUrl.FIND_CARE_SEARCH);
  await app.press(/Ana Reyes/);
  await search(app, 'specialtyCode=25');
  // The count while the member's own group is the filter, to be compared with the count without
  // it. The "Filters (1)" below is there although the test has set none.
  const ofGroup = await count(app).textContent();
  await app.press('Filters (1)');
  await app.pressId('viewAllButton');
  await app.pressId('primeGroupFilter');
  await app.press('No Preference');
  await app.pressId('applyButton');
  await app.back();
  // Applied twice: first the choice of group on its own screen, then the filters as a whole.
  await app.pressId('applyButton');
  await expect(app.control(/^Filters$/)).toBeVisible();
  await expect(count(app)).not.toHaveText(ofGroup ?? '');
});

test('a failed search is tried again, and one without results says so', async ({ app, sandbox }) => {
  await app.signIn('walter.brandt');
  await sandbox.fail({ kind: 'status', operation: 'SEARCH_CARE_SPECIALTY_V2', status: 500 });
  await search(app, 'specialtyCode=25');
  await expect(app.control(/^Try again/i)).toBeVisible();
  await sandbox.heal();
  await app.press(/^Try again/i);
  await expect(cards(app).first()).toBeVisible();
  await app.pressId('viewList');
  await app.pressId('disclaimer-link');
  await app.sees(/Before you go, call the provider’s office/);

  // A search that succeeds with nobody in it must get its own message, and not the offer to try
  // again.
  await search(app, 'specialtyCode=41');
  await app.sees('No Close Matches');
  await app.sees(/but found no one/);
});

test('a thousand results stay on pages, and the map opens a group and the area that it shows', async ({
  app,
  page,
  sandbox,
}) => {
  await app.signIn('devon.pike');
  await search(app, 'specialtyCode=25');
  // Accepts 1,000 to 1,099 results, with or without the comma, for example "1,024" or "1024". Only
  // twenty of them may be drawn as cards.
  await expect(count(app)).toHaveText(/^Showing 1–20 of 1,?0\d\d$/);
  await expect(cards(app)).toHaveCount(20);
  await app.pressId('viewList');
  // Who reads on before the list has opened keeps their place when its room changes.
  await cards(app).last().scrollIntoViewIfNeeded();
  await page.setViewportSize({ width: 390, height: 780 });
  await expect(count(app)).not.toBeInViewport();
  await expect(cards(app).last()).toBeInViewport();
  // Nothing behind the open list can be reached.
  await expect(app.control(/^\d+ providers$/)).toHaveCount(0);
  await app.press('Next Page');
  await expect(count(app)).toHaveText(/^Showing 21–40 of/);

  await app.pressId('viewMap');
  const group = app.control(/^\d+ providers$/).first();
  // The label starts with the size of the group, so "12 providers" gives 12, and the list must
  // then hold exactly that many cards.
  const size = parseInt((await group.getAttribute('aria-label')) ?? '', 10);
  await group.click();
  await expect(cards(app)).toHaveCount(size);

  await app.press('Zoom out');
  await app.press('Search This Area');
  await expect(app.byId('searchResults.location')).toHaveText('80202');
  await expect(count(app)).toHaveText(/^Showing 1–20 of/);
  // Reversed so that the latest request comes first. It must ask for the area on the map, which is
  // in Colorado, and not for the member's home.
  const [request] = (await sandbox.requests('SEARCH_CARE_SPECIALTY_V2')).reverse();
  expect(request).toMatchObject({ body: { location: { state: 'CO' } } });
});

test('distance and order change the results', async ({ app }) => {
  await app.signIn('owen.castell');
  await search(app, 'specialtyCode=43');
  const near = await count(app).textContent();
  await app.pressId('searchResultsContent.filters');
  // The End key moves the slider to its highest value, which the text below gives as 100 miles.
  await app.byId('slider').press('End');
  await app.sees('Within 100 Miles');
  await app.pressId('applyButton');
  await expect(count(app)).toBeVisible();
  await expect(count(app)).not.toHaveText(near ?? '');
  // Joins the cards' ids in the order of the page, so that one comparison of two strings covers
  // the whole order.
  const order = () => cards(app).evaluateAll((found) => found.map(({ dataset }) => dataset.testid).join(' '));
  const byDistance = await order();
  await app.pressId('searchResultsContent.sort');
  await app.press(/^Personalized Match/);
  await app.pressId('applyButton');
  // The list can be empty for a moment while it loads. An empty order is therefore treated like
  // the old one, and only a filled and different one ends the wait.
  await expect.poll(async () => [byDistance, ''].includes(await order())).toBe(false);
});

test('a therapist online is reached after consent', async ({ app }) => {
  await app.signIn('owen.castell');
  await search(app, 'specialtyCode=45&virtualOnly=true');
  await app.press('Connect Now');
  // Consent is what opens the way: until the box is pressed, the button must stay disabled.
  await expect(app.control('Continue')).toBeDisabled();
  await app.press('I agree to share this information');
  await app.press('Continue');
  await app.byId('commonui.webview').waitFor();
});

test('a window too low for the map still lists who was found', async ({ app, page }) => {
  await app.signIn('walter.brandt');
  // Made low before the search, so that the results are laid out for the first time in a window of
  // this height.
  await page.setViewportSize({ width: 390, height: 400 });
  await search(app, 'specialtyCode=25');
  await expect(cards(app).first()).toBeVisible();
});
