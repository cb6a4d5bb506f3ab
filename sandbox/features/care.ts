/*
 * Decides which care flags an account gets and serves the outside pages that belong to them.
 * `openVisit` stores a first name and a language under a random key and returns the key; the
 * virtual care page later finds the visit by that key and greets the reader accordingly. The
 * symptom and COVID pages look nobody up, so they show English and Spanish together.
 */
import { randomUUID } from 'node:crypto';

import { html } from 'hono/html';

import { Brand, Business, MemberUnit } from '@core/models';
import { CareFeatures as Flag } from '@sdks/care/contract';
import type { VirtualCareSessionDetails } from '@sdks/care/services/endpoints';

import type { Call } from '../backend/Call';
import type { SandboxFeature } from '../backend/feature';
import type { Account } from '../members';
import { remember } from '../state';
import { page } from '../web/page';

/**
 * Used by the routes and by the button in `covidResources`, so a change here moves both.
 */
const SITE = '/web/www.tavrin.example';

interface VendorVisit {
  firstName: string;
  language: string;
}

/**
 * Reading a visit doesn't remove it, so the page can be reloaded for as long as the map is kept.
 */
const visits = remember(() => new Map<string, VendorVisit>());

function openVisit(call: Call): VirtualCareSessionDetails {
  const ssoKey = randomUUID();
  // `say` picks by the caller's language, so giving it the two codes yields the code itself. It is
  // fixed here, and changing the app's language later doesn't alter an open visit.
  visits().set(ssoKey, { firstName: call.person.firstName, language: call.say('en', 'es') });
  return { ssoKey };
}

/**
 * The early returns make the order matter: an inactive retiree gets the provider finder and not
 * Castlight. A large group account with none of these traits, outside Tolva and the QOV brand,
 * gets the four common flags and three more.
 */
function flags({ brand, business, memberUnit, traits }: Account): string[] {
  // The finder tells them whom to ask.
  if (traits.includes('inactive') || traits.includes('partnerMedical')) return [Flag.PROVIDER_FINDER];
  if (traits.includes('retiree')) return [Flag.CASTLIGHT];
  // Built anew on each call, so the push below can't carry over to the next account.
  const common = [Flag.HAS_PVO, Flag.PROVIDER_FINDER, Flag.TELEHEALTH];
  // Any doctor who takes Medicare will do, so there is no team to keep.
  if (!traits.includes('medicareSupplement')) common.push(Flag.CARE_TEAM);
  if (business === Business.TOLVA) return common;
  return [
    ...common,
    ...(brand === Brand.QOV ? [Flag.HEADWAY_VIRTUAL_CARE] : []),
    ...(memberUnit === MemberUnit.LARGE_GROUP ? [Flag.FC_HEADWAY_SSO, Flag.PVO_YWP, Flag.VIRTUAL_PRIMARY_CARE] : []),
  ];
}

/** Without a visit the page can't know the reader's language. */
const expired = html`<p role="alert">
  This link is no longer valid. <span class="quiet" lang="es">Este enlace ya no es válido.</span>
</p>`;

/**
 * Each row holds the symptom in English and Spanish, then the advice in English and Spanish.
 * `symptomChecker` unpacks them by position, so the order must stay.
 */
const ADVICE = [
  ['Chest pain or trouble breathing', 'Dolor de pecho o dificultad para respirar', 'Call 911', 'Llame al 911'],
  [
    'A sprain, a cut or a burn',
    'Un esguince, un corte o una quemadura',
    'Urgent care, today',
    'Atención de urgencia, hoy',
  ],
  [
    'A rash, a cold or a sore throat',
    'Un sarpullido, un resfriado o dolor de garganta',
    'A virtual visit',
    'Una visita virtual',
  ],
  ['Anything that lasts for weeks', 'Cualquier molestia de varias semanas', 'Your own doctor', 'Su médico habitual'],
];

/** Another company's page, which is not told who reads it, nor in which language. */
const symptomChecker = html`<h2>What bothers you? · <span lang="es">¿Qué le molesta?</span></h2>
  ${ADVICE.map(
    ([symptom, sintoma, advice, consejo]) =>
      html`<p class="card">
        <strong>${symptom}</strong>: ${advice}
        <span class="quiet" lang="es"><strong>${sintoma}</strong>: ${consejo}</span>
      </p>`,
  )}`;

/**
 * Used alone on the government plans' page and with a button to virtual care in `covidResources`.
 */
const covidAdvice = html`<p class="card">
  Feeling sick? A doctor can see you from home. If you have trouble breathing, call 911.
  <span class="quiet" lang="es"
    >¿Se siente mal? Un médico puede atenderle en casa. Si le cuesta respirar, llame al 911.</span
  >
</p>`;

const covidResources = html`${covidAdvice}
  <a class="button" href="${SITE}/virtual-care">Virtual care · <span lang="es">Atención virtual</span></a>`;

export const care: SandboxFeature = {
  flags,
  operations: { GET_VIRTUAL_CARE_SESSION_DETAILS: openVisit },
  routes(app) {
    app.get(`${SITE}/virtual-care`, (c) => {
      // A missing key becomes an empty string, which is never a random UUID, so it ends in the
      // same 403 as an unknown key.
      const visit = visits().get(c.req.query('virtualCareSsoKey') ?? '');
      if (!visit) return c.html(page('Virtual care · Atención virtual', expired), 403);
      const isSpanish = visit.language === 'es';
      const body = isSpanish
        ? html`<p class="card">
            Hola, ${visit.firstName}. Ya inició sesión. Elija un terapeuta para su primera visita.
          </p>`
        : html`<p class="card">
            Hello, ${visit.firstName}. You are signed in. Choose a therapist for your first visit.
          </p>`;
      // The title, the text and the language given to `page` all come from the stored visit, so
      // they agree.
      return c.html(page(isSpanish ? 'Terapia virtual' : 'Virtual therapy', body, visit.language));
    });
    app.get('/web/www.pellora.example/symptom-checker', (c) =>
      c.html(page('Symptom checker · Verificador de síntomas', symptomChecker)),
    );
    app.get(`${SITE}/covid-resources`, (c) => c.html(page('COVID-19', covidResources)));
    // The public page of a government plan, which can't sign anybody in to a visit.
    app.on('GET', ['/web/:site/:state/:plan/coronavirus', '/web/:site/es/:state/:plan/coronavirus'], (c) =>
      c.html(page('COVID-19', covidAdvice)),
    );
  },
};
