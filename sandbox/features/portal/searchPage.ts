import type { Context } from 'hono';
import { html } from 'hono/html';

import { accounts } from '../../members';
import { page } from '../../web/page';
import { kinds } from '../providerFinder/directory/kinds';
import { cardsNearby } from './cards';

/** The search of the government plans is a public site, which knows no more of its visitor than the address says. */
export function searchPage(c: Context): Response | Promise<Response> {
  const { provtype, zipcode } = c.req.query();
  const account = accounts().find(({ address }) => address.zipCode === zipcode);
  const found = account
    ? cardsNearby(
        account,
        (english, spanish) => `${english} · ${spanish}`,
        (kind) => !provtype || kinds[kind].type.toString() === provtype,
      )
    : [];
  return c.html(
    page(
      'Find care · Buscar atención',
      html`${found.length > 0 ? found : html`<p>Nothing found nearby. · No hay resultados cerca.</p>`}`,
    ),
  );
}
