import { AppUrl } from '@core/models';

import type { App } from './support/App';
import { expect, test } from './support/test';

const search = (app: App, query: string) => app.link(`${AppUrl.FIND_CARE_SEARCH}?${query}`);
const count = (app: App) => app.byId('searchResultsContent.count');

test('filters change the results and their number until they are taken back, and a new search starts clean', async ({
  app,
}) => {
  await app.signIn('walter.brandt');
  await search(app, 'specialtyCode=25');
  await app.pressId('searchResultsContent.filters');
  await app.pressId('languageCodes');
  await app.press('Spanish');
  await app.back();
  await app.pressId('acceptsNewPatients');
  await app.pressId('applyButton');
  await expect(count(app)).toHaveText('Showing 1–2 of 2');
  await app.press('Filters (2)');
  await app.page.getByRole('group', { name: 'Languages: Spanish' }).getByRole('button').click();
  // Leaving without applying keeps the results and their filters.
  await app.back();
  await app.press('Filters (2)');
  await app.page.getByRole('group', { name: 'Languages: Spanish' }).getByRole('button').click();
  await app.pressId('applyButton');
  await expect(app.control('Filters (1)')).toBeVisible();
  await expect(count(app)).not.toHaveText('Showing 1–2 of 2');

  await app.back();
  await search(app, 'specialtyCode=25');
  await expect(app.control('Filters')).toBeVisible();
});

test('two providers are compared, one part fails alone, and one of them is replaced', async ({ app, sandbox }) => {
  await app.signIn('devon.pike');
  await search(app, 'specialtyCode=43');
  await app.pressId('viewList');
  await app.press('Compare');
  await app
    .byId(/^providerCard/)
    .filter({ hasText: 'Irene Dubois' })
    .click();
  await sandbox.fail({ kind: 'status', operation: 'GET_CARE_PROVIDER_AFFILIATIONS', status: 500 });
  await app
    .byId(/^providerCard/)
    .filter({ hasText: 'Nikhil Haugen' })
    .click();
  await app.sees('$77.60');
  await expect(app.byId('pfInlineError.retry')).toHaveCount(2);
  await sandbox.heal();
  await app.pressId('pfInlineError.retry');
  await expect(app.byId('pfInlineError.retry')).toHaveCount(1);

  await app.press('Replace');
  await app.sees('Compare Nikhil Haugen with…');
  await app
    .byId(/^providerCard/)
    .filter({ hasText: 'Oscar Thorne' })
    .click();
  await app.sees('Compare Providers');
  await expect(app.byId(/^compareSelectedProvider/)).toHaveCount(2);
});
