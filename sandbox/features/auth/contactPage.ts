/*
 * Shows members with the `contactUpdateDue` trait a form for their email address and phone number,
 * and sends them back to the app once it is saved. The same handler shows and receives the form.
 * Without an action, the form posts to its own address, so the user name, redirect address and
 * state in the query survive.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { z } from 'zod';

import { redirectUri } from '../../identity/provider';
import { findAccount } from '../../members';
import { page } from '../../web/page';

const TEXTS = {
  en: {
    title: 'Check your contact details',
    intro: 'We use them to confirm it’s you if you ever lose your password.',
    email: 'Email address',
    phone: 'Mobile number',
    save: 'Save and continue',
  },
  es: {
    title: 'Revise sus datos de contacto',
    intro: 'Los usamos para confirmar su identidad si alguna vez pierde su contraseña.',
    email: 'Correo electrónico',
    phone: 'Número de celular',
    save: 'Guardar y continuar',
  },
};

const details = z.object({ email: z.email(), phone: z.string().regex(/^\d{10}$/) });

/** The identity provider's page for members who are asked to update their contact details after login. */
export async function contactPage(c: Context): Promise<Response> {
  const { login_hint: username = '', redirect_uri: target, state = '', ui_locales: locale } = c.req.query();
  const account = findAccount(username);
  if (!account?.traits.includes('contactUpdateDue')) return c.notFound();
  if (target !== redirectUri(new URL(c.req.url).origin)) return c.text('The redirect address is not registered.', 400);

  // A GET parses `undefined`, which fails and leads to the form. So does a post with invalid
  // details, which shows the stored values again.
  const update = details.safeParse(c.req.method === 'POST' ? await c.req.parseBody() : undefined);
  if (update.success) {
    // Dropping the trait along with saving means that the page is not found when opened again.
    Object.assign(account, update.data, { traits: account.traits.filter((trait) => trait !== 'contactUpdateDue') });
    // A 303 makes the browser follow with a GET instead of posting the details again.
    return c.redirect(`${target}?state=${encodeURIComponent(state)}`, 303);
  }

  const language = /^es/i.test(locale ?? '') ? 'es' : 'en';
  const texts = TEXTS[language];
  const form = html`<p>${texts.intro}</p>
    <form method="post">
      <label>${texts.email}<input name="email" type="email" value="${account.email}" required /></label>
      <label
        >${texts.phone}<input name="phone" type="tel" pattern="[0-9]{10}" value="${account.phone}" required
      /></label>
      <button>${texts.save}</button>
    </form>`;
  return c.html(page(texts.title, form, language));
}
