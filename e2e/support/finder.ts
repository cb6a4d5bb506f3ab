/*
 * Reaches a provider through the search results: a link carries the query, the count shows that an
 * answer has come, and only then is the list chosen, from which a card is opened by its text.
 */
import { AppUrl } from '@core/models';

import type { App } from './App';

/** Lists what a search finds, without the map. */
export async function listProviders(app: App, query: string): Promise<void> {
  // The query comes without its question mark, as in `specialtyCode=25`.
  await app.link(`${AppUrl.FIND_CARE_SEARCH}?${query}`);
  await app.byId('searchResultsContent.count').waitFor();
  await app.pressId('viewList');
}

/** From the list. */
export const openProvider = (app: App, name: string): Promise<void> =>
  app
    .byId(/^providerCard\.PR/)
    .filter({ hasText: name })
    .first()
    .click();

export async function openDoctor(app: App, name: string): Promise<void> {
  await listProviders(app, 'specialtyCode=25');
  await openProvider(app, name);
}
