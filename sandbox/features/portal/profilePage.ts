/*
 * Shows and saves the contact details, letter choices and personal answers of the person the
 * session is about. A request goes through readForm for its session, then through validation; only
 * a form that passes is stored, and all three kinds of data are stored together. The page is drawn
 * afterwards from the stored data, so one function serves the first visit, a saved form and a
 * rejected one. Letter choices live in the profile feature, which the app's own preferences use as
 * well.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { z } from 'zod';

import { contactOf, fullName, type Person, setContact } from '../../members';
import { page } from '../../web/page';
import { chooseDelivery, lettersTo } from '../profile';
import { questionsAbout, saveAnswers } from './aboutYou';
import type { Markup } from './cards';
import { readForm, sessionField } from './form';
import { type Say, sayIn } from './language';

/**
 * An empty email passes and becomes undefined, meaning none on file. Fields not named here, such
 * as the session and the letter choices, are dropped from the parsed result, which keeps them out
 * of the address built from it.
 */
const details = z.object({
  city: z.string().min(1),
  email: z.email().or(z.literal('').transform(() => undefined)),
  phone: z.string().regex(/^\d{10}$/),
  state: z.string().regex(/^[A-Z]{2}$/),
  street: z.string().min(1),
  zipCode: z.string().regex(/^\d{5}$/),
});

/**
 * Names the field both when the form is drawn and when it is read, so the two cannot drift apart.
 */
const deliveryOf = (code: string) => `delivery-${code}`;

const deliveries = (person: Person, say: Say): Markup[] =>
  lettersTo(person).map(
    ({ code, isDigital, name }) =>
      html`<label
        >${say(...name)}<select name="${deliveryOf(code)}">
          <option value="mail">${say('By mail', 'Por correo postal')}</option>
          <option value="email" ${isDigital ? 'selected' : ''}>${say('By email', 'Por correo electrónico')}</option>
        </select></label
      >`,
  );

/** The portal's page for a member's contact details and letters. A change there reaches the app once the member is back. */
export async function profilePage(c: Context): Promise<Response> {
  const { sent, session } = await readForm(c);
  if (!session) return c.text('Please open your profile again.', 401);

  const { person } = session;
  // On a first visit nothing was sent, so parsing fails and nothing is stored.
  const update = details.safeParse(sent);
  if (update.success) {
    // Once email and phone are taken out, the rest is exactly the address: city, state, street and
    // zipCode.
    const { email, phone, ...address } = update.data;
    setContact(person, { address, email, phone });
    saveAnswers(person, sent ?? {});
    for (const { code, isDigital } of lettersTo(person)) {
      // Someone with both ways has isDigital false and sees "By mail". Posting "mail" back
      // compares false with false and changes nothing, whereas "email" gives true against false
      // and switches to email alone. A field that was not sent leaves the choice as it is.
      const method = sent?.[deliveryOf(code)];
      // Whoever chose both ways in the app keeps them.
      if (method && (method === 'email') !== isDigital) chooseDelivery(person, code, { isDigital: !isDigital });
    }
  }

  // Read after the update, so a saved form shows its new values. A rejected one shows what is on
  // file, not what was typed.
  const { address, email = '', phone } = contactOf(session);
  const say = sayIn(session);
  const notice = update.success
    ? html`<p role="status">${say('Saved', 'Guardado')}</p>`
    : sent && html`<p role="alert">${say('Check your details.', 'Revise sus datos.')}</p>`;
  return c.html(
    page(
      say('Profile', 'Perfil'),
      html`${notice}
        <p>${fullName(person)}</p>
        <form method="post">
          ${sessionField(session)}
          <label>${say('Street', 'Calle')}<input name="street" value="${address.street}" required /></label>
          <label>${say('City', 'Ciudad')}<input name="city" value="${address.city}" required /></label>
          <label>${say('State', 'Estado')}<input name="state" value="${address.state}" required /></label>
          <label
            >${say('ZIP code', 'Código postal')}<input
              name="zipCode"
              inputmode="numeric"
              value="${address.zipCode}"
              required
          /></label>
          <label
            >${say('Email address', 'Correo electrónico')}<input name="email" type="email" value="${email}"
          /></label>
          <label
            >${say('Phone', 'Teléfono')}<input name="phone" type="tel" pattern="[0-9]{10}" value="${phone}" required
          /></label>
          <h2>${say('How we send your letters', 'Cómo le enviamos sus cartas')}</h2>
          ${deliveries(person, say)}
          <h2>${say('About you, if you like', 'Sobre usted, si lo desea')}</h2>
          ${questionsAbout(person, say)}
          <button>${say('Save', 'Guardar')}</button>
        </form>`,
      say('en', 'es'),
    ),
  );
}
