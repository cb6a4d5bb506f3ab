/*
 * Shows a member's primary doctor and offers others nearby who suit the member's age. A sent
 * choice is handled before the page is drawn. Members without a doctor are assigned the chosen one
 * at once, while for the others the choice is kept until the next month.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { DateTime } from 'luxon';

import { formatDate } from '@core/format';

import { ageOf, type Person } from '../../members';
import { rememberFor } from '../../state';
import { page } from '../../web/page';
import type { KindName } from '../providerFinder/directory/kinds';
import { assignPrimaryDoctor, primaryDoctorOf } from '../providerFinder/primaryCare';
import { card, endOfCover, providerCard, providersNearby } from './cards';
import { readForm, sessionField } from './form';
import { sayIn } from './language';

/** The ids of those who take over with the next month. Until then the whole app names the present doctor. */
const choiceOf = rememberFor((_person: Person) => new Map<'next', string>());

const FOR_CHILDREN: KindName[] = ['pediatrics', 'family'];
const FOR_ADULTS: KindName[] = ['family', 'internal', 'nurse'];

/** Where members of the government plans choose their primary doctor. */
export async function doctorPage(c: Context): Promise<Response> {
  const { sent, session } = await readForm(c);
  if (!session) return c.text('Please open this page again.', 401);

  const { account, person } = session;
  const say = sayIn(session);
  const title = say('Primary care provider', 'Médico primario');
  const end = endOfCover(account, say);
  // Returns before the choice is looked at, so a form sent after the cover has ended changes
  // nothing.
  if (end) return c.html(page(title, end, say('en', 'es')));

  const present = primaryDoctorOf(session, person)?.provider;
  const suited = ageOf(person) < 18 ? FOR_CHILDREN : FOR_ADULTS;
  // The present doctor is excluded inside the filter, before providersNearby cuts its list to
  // four, and so takes none of the places.
  const offered = providersNearby(account, ({ id, kind }) => suited.includes(kind) && id !== present?.id);
  const choice = choiceOf(person);
  // An id that is not on offer to this member chooses nobody.
  const chosen = offered.find(({ id }) => id === sent?.doctor);
  // A later choice replaces the one kept under 'next'.
  if (chosen && present) choice.set('next', chosen.id);
  else if (chosen) assignPrimaryDoctor(account, person, chosen);

  // present was read before the assignment, so a first doctor has to come from chosen.
  const now = present ?? chosen;
  const next = offered.find(({ id }) => id === choice.get('next'));
  // Luxon shortens the day to fit the month, so 31 January leads to 1 February and not into March.
  const start = formatDate(DateTime.now().plus({ months: 1 }).startOf('month').toISODate());
  return c.html(
    page(
      title,
      html`${now && card(now.name, say('Your doctor now', 'Su médico actual'))}
        ${next && html`<div role="status">${card(next.name, say(`Your doctor from ${start}`, `Su médico desde el ${start}`))}</div>`}
        <h2>${say('Taking new patients', 'Aceptan pacientes nuevos')}</h2>
        <form method="post">
          ${sessionField(session)}
          ${offered
            .filter((provider) => provider !== next && provider !== now)
            .map(
              (provider) =>
                html`${providerCard(provider, say)}
                  <button name="doctor" value="${provider.id}">
                    ${say(`Choose ${provider.name}`, `Elegir a ${provider.name}`)}
                  </button>`,
            )}
        </form>`,
      say('en', 'es'),
    ),
  );
}
