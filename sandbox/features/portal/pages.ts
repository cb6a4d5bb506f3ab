import { html } from 'hono/html';

import { capitalize, formatDate, formatPhoneNumber } from '@core/format';
import { AppUrl, Claims } from '@core/models';

import type { Account } from '../../members';
import { claimsOnPlan } from '../claims/claimRecords';
import { SERVICES } from '../communityResources/catalog';
import { getNotices } from '../documents/notices';
import { directoryFor } from '../providerFinder/directory/directory';
import { kinds } from '../providerFinder/directory/kinds';
import { primaryDoctorOf } from '../providerFinder/primaryCare';
import { billedFor, proceduresFor } from '../providerFinder/procedures';
import type { Say } from './language';

type Markup = ReturnType<typeof html>;

interface PortalPage {
  body: Markup;
  title: string;
}

const card = (title: string, ...lines: (string | undefined)[]) =>
  html`<p class="card">
    <strong>${title}</strong>${lines.map((line) => (line ? html`<span class="quiet">${line}</span>` : ''))}
  </p>`;

const DAYS_SUPPLIED = 30;

/** The medicines that the member has had lately, the latest first and each once. */
function medicinesOf(account: Account) {
  const fills = claimsOnPlan(account)
    .filter(({ kind, patient }) => kind === Claims.ClaimTypeCode.PHARMACY && patient.mbrUid === account.mbrUid)
    .sort((a, b) => a.daysAgo - b.daysAgo);
  return [...new Map(fills.toReversed().map((claim) => [claim.lines[0]?.code, claim])).values()].toReversed();
}

function pharmacy(account: Account, say: Say): PortalPage {
  const medicines = medicinesOf(account);
  return {
    title: say('Pharmacy', 'Farmacia'),
    body: html`<h2>${say('Your prescriptions', 'Sus recetas')}</h2>
      ${
        medicines.length === 0
          ? html`<p>${say('You have no prescriptions yet.', 'Aún no tiene recetas.')}</p>`
          : medicines.map(({ daysAgo, lines: [line], provider }) =>
              card(
                line ? say(...line.text) : '',
                provider[0],
                daysAgo < DAYS_SUPPLIED
                  ? say(`${DAYS_SUPPLIED - daysAgo} days left`, `Le quedan ${DAYS_SUPPLIED - daysAgo} días`)
                  : say('Ready to refill', 'Lista para reponer'),
              ),
            )
      }
      <button data-action="${AppUrl.FIND_PHARMACY}">${say('Find a pharmacy', 'Buscar una farmacia')}</button>`,
  };
}

const contactUs = (_account: Account, say: Say): PortalPage => ({
  title: say('Contact us', 'Contáctenos'),
  body: html`${card(
    say('Member Services', 'Servicios para Miembros'),
    '1-800-555-0100 (TTY 711)',
    say('Monday to Friday, 8 a.m. to 8 p.m.', 'Lunes a viernes, de 8 a. m. a 8 p. m.'),
  )}
  ${card(
    say('24/7 nurse line', 'Enfermería 24/7'),
    '1-800-555-0124',
    say('Advice at any hour, at no cost', 'Consejos a toda hora, sin costo'),
  )}
  ${card(say('By mail', 'Por correo'), 'P.O. Box 4100, Dayton, OH 45401')}`,
});

const PRICED = ['mri', 'colonoscopy', 'physical-therapy'];

const costTools = (account: Account, say: Say): PortalPage => ({
  title: say('Know your cost', 'Conozca su costo'),
  body: html`<p>
      ${say(`What care costs near ${account.address.city}:`, `Lo que cuesta la atención cerca de ${account.address.city}:`)}
    </p>
    ${proceduresFor(say)
      .filter(({ code }) => PRICED.includes(code))
      .map((procedure) => {
        const { maxCost, minCost } = billedFor(procedure);
        return card(procedure.name, say(`${minCost} to ${maxCost}`, `De ${minCost} a ${maxCost}`));
      })}`,
});

function doctorCards(account: Account, say: Say): Markup[] {
  return [...directoryFor(account).values()]
    .filter(({ kind, offices: [{ town }] }) => kinds[kind].pcp && town?.city === account.address.city)
    .slice(0, 4)
    .map(({ kind, name, offices: [{ phone, street }] }) =>
      card(name, say(...kinds[kind].names), street, formatPhoneNumber(phone)),
    );
}

const findCare = (account: Account, say: Say): PortalPage => ({
  title: say('Find care', 'Buscar atención'),
  body: html`<h2>${say('Doctors near you', 'Médicos cerca de usted')}</h2>
    ${doctorCards(account, say)}`,
});

function primaryDoctor(account: Account, say: Say): PortalPage {
  const doctor = primaryDoctorOf({ account }, account)?.provider;
  return {
    title: say('Primary care provider', 'Médico primario'),
    body: html`${doctor ? card(doctor.name, say('Your doctor now', 'Su médico actual')) : ''}
      <h2>${say('Taking new patients', 'Aceptan pacientes nuevos')}</h2>
      ${doctorCards(account, say)}`,
  };
}

const riskForm = (_account: Account, say: Say): PortalPage => ({
  title: say('Health Risk Assessment', 'Evaluación de riesgos de salud'),
  body: card(
    say('Your yearly form', 'Su formulario anual'),
    say('The questions of the portal’s form would follow here.', 'Aquí seguirían las preguntas del formulario.'),
  ),
});

const carePlan = (_account: Account, say: Say): PortalPage => ({
  title: say('Your care plan', 'Su plan de cuidado'),
  body: card(
    say('Made with your care team', 'Hecho con su equipo de cuidado'),
    say('The goals and steps of the partner’s page would follow here.', 'Aquí seguirían las metas y los pasos.'),
  ),
});

const emotionalSupport = (_account: Account, say: Say): PortalPage => ({
  title: say('Emotional Well-being', 'Bienestar emocional'),
  body: html`${card(
    say('24/7 nurse line', 'Enfermería 24/7'),
    '1-800-555-0124',
    say('Talk to somebody at any hour, at no cost', 'Hable con alguien a toda hora, sin costo'),
  )}
  ${card(say('In a crisis', 'En una crisis'), say('Call or text 988.', 'Llame o envíe un mensaje al 988.'))}`,
});

const virtualVisit = ({ firstName }: Account, say: Say): PortalPage => ({
  title: say('Virtual visit', 'Visita virtual'),
  body: card(
    say(`Hello, ${firstName}. A doctor can see you soon.`, `Hola, ${firstName}. Un médico le atenderá pronto.`),
    say('Waiting time: about 8 minutes', 'Tiempo de espera: unos 8 minutos'),
  ),
});

function notices(account: Account, say: Say): PortalPage {
  const all = getNotices({ account });
  return {
    title: say('Notices of Action', 'Avisos de acción'),
    body: html`${
      all.length === 0
        ? html`<p>${say('You have no notices.', 'No tiene avisos.')}</p>`
        : all.map(({ date, referenceNumber, serviceProvider }) =>
            card(serviceProvider, referenceNumber, formatDate(date)),
          )
    }`,
  };
}

const communityResources = ({ address }: Account, say: Say): PortalPage => ({
  title: say('Community Resources', 'Recursos comunitarios'),
  body: html`<h2>${say(`Help near ${address.city}`, `Ayuda cerca de ${address.city}`)}</h2>
    ${[...new Map(SERVICES.map((service) => [service[0], service])).values()].map(([, name, description]) =>
      card(capitalize(say(...name)), say(...description)),
    )}`,
});

/** The pages that have something of their own to show, by the last part of their address. */
export const portalPages: Partial<Record<string, (account: Account, say: Say) => PortalPage>> = {
  careevolution: carePlan,
  'community-resources': communityResources,
  'contact-us-overview': contactUs,
  'emotional-wellbeing-resources': emotionalSupport,
  'find-care': findCare,
  hraform: riskForm,
  'know-your-cost': costTools,
  'notices-of-action': notices,
  pharmacy,
  prescriptions: pharmacy,
  'primary-care-provider': primaryDoctor,
  'virtual-visit': virtualVisit,
};
