import { html } from 'hono/html';

import { Business } from '@core/models';
import { RenewalsFeatures } from '@sdks/renewals/contract';

import type { SandboxFeature } from '../backend/feature';
import { page } from '../web/page';

const form = html`<p class="card">
    Have your member ID and proof of your income at hand.
    <span class="quiet" lang="es">Tenga a la mano su ID de miembro y un comprobante de ingresos.</span>
  </p>
  <form>
    <input name="sent" type="hidden" value="yes" />
    <button>Send my renewal · <span lang="es">Enviar mi renovación</span></button>
  </form>`;

const receipt = html`<p class="card" role="status">
  We have your renewal, and will write to you.
  <span class="quiet" lang="es">Recibimos su renovación y le escribiremos.</span>
</p>`;

/** The date itself comes with the login. Who has moved to a commercial plan has nothing left to renew. */
export const renewals: SandboxFeature = {
  flags: ({ business, traits }) =>
    business === Business.TOLVA && !traits.includes('movedToCommercial')
      ? [RenewalsFeatures.RENEWALS, RenewalsFeatures.EXPIRATION_BANNER]
      : [],
  // The state's own site, which the app only links to.
  routes: (app) =>
    void app.get('/web/:site{medicaid\\.[^/]+}/renew', (c) =>
      c.html(page('Renew Medicaid · Renovar Medicaid', c.req.query('sent') ? receipt : form)),
    ),
};
