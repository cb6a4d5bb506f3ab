/*
 * Shows a form with the account's contact details in English and Spanish, and saves it when it is
 * posted. Both kinds of request first need a session, from the headers on the first visit and from
 * a hidden field after that. Details that pass validation are written to the account, and the page
 * is then drawn from the account with a notice that fits the outcome.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { z } from 'zod';

import { findSession } from '../backend/sessions';
import { page } from '../web/page';

/**
 * Every field is required here, the email too. Phone and ZIP code are digits only, so 5125550109
 * passes and 512-555-0109 does not.
 */
const details = z.object({
  city: z.string().min(1),
  email: z.email(),
  phone: z.string().regex(/^\d{10}$/),
  state: z.string().regex(/^[A-Z]{2}$/),
  street: z.string().min(1),
  zipCode: z.string().regex(/^\d{5}$/),
});

/** The portal's page for a member's contact details. A change there reaches the app once the member is back. */
export async function profilePage(c: Context): Promise<Response> {
  // Stays undefined for a GET, which later tells a first visit from a rejected form. For a POST,
  // the session field is put into an authorization header so that findSession can read both cases
  // alike; a missing field becomes an empty string.
  const sent = c.req.method === 'POST' ? await c.req.parseBody() : undefined;
  // The sign-on reaches the first request only, so the form carries it on.
  const session = findSession(
    sent ? new Headers({ authorization: z.string().catch('').parse(sent.session) }) : c.req.raw.headers,
  );
  if (!session) return c.text('Please open your profile again.', 401);

  const { account, token } = session;
  const update = details.safeParse(sent);
  if (update.success) {
    const { email, phone, ...address } = update.data;
    // Writes to the account object of the session itself, and replaces the address as a whole.
    Object.assign(account, { address, email, phone });
  }

  const { address, email = '', phone } = account;
  // On a first visit this is undefined and no notice is drawn. A rejected form gets the alert,
  // above the values still on file.
  const notice = update.success
    ? html`<p role="status">Saved · <span lang="es">Guardado</span></p>`
    : sent && html`<p role="alert">Check your details. <span lang="es">Revise sus datos.</span></p>`;
  return c.html(
    page(
      'Profile',
      html`${notice}
        <form method="post">
          <input name="session" type="hidden" value="${token}" />
          <label>Street · <span lang="es">Calle</span><input name="street" value="${address.street}" required /></label>
          <label>City · <span lang="es">Ciudad</span><input name="city" value="${address.city}" required /></label>
          <label>State · <span lang="es">Estado</span><input name="state" value="${address.state}" required /></label>
          <label
            >ZIP code · <span lang="es">Código postal</span
            ><input name="zipCode" inputmode="numeric" value="${address.zipCode}" required
          /></label>
          <label
            >Email address · <span lang="es">Correo electrónico</span
            ><input name="email" type="email" value="${email}" required
          /></label>
          <label
            >Phone · <span lang="es">Teléfono</span
            ><input name="phone" type="tel" pattern="[0-9]{10}" value="${phone}" required
          /></label>
          <button>Save · <span lang="es">Guardar</span></button>
        </form>`,
    ),
  );
}
