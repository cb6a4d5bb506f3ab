/*
 * Builds the content of the portal's pages and maps the last part of an address to the function
 * that does it. These functions share one shape: they take the visitor and say, and return a title
 * and a body. Some draw on the data of other features, such as notices, spending accounts and
 * procedures. Others hold fixed text, and for the simplest of them NOTES keeps just the words,
 * which notes turns into functions. The caller adds the buttons and the script, and has to allow
 * for a name without a page.
 */
import { html } from 'hono/html';

import { capitalize, formatCurrency, formatDate } from '@core/format';
import { mapValues } from '@core/utils';
import { medicalServices } from '@sdks/benefits/mocks/catalog';

import type { Text } from '../claims/visits';
import { SERVICES } from '../communityResources/catalog';
import { getNotices, MRI_APPROVAL } from '../documents/notices';
import { kinds } from '../providerFinder/directory/kinds';
import { billedFor, proceduresFor } from '../providerFinder/procedures';
import { accountsOf, toRecord } from '../spendingAccounts/accounts';
import { card, cardsNearby, endOfCover, type PortalPage, type Visitor, withLinks } from './cards';
import type { Say } from './language';
import { pharmacyPages } from './pharmacyPages';

/**
 * Selects from medicalServices by id. The cards follow the order of medicalServices and not of
 * this list, and an id that is missing there adds no card.
 */
const FREE_CARE = [
  'primary-care',
  'specialist',
  'urgent-care',
  'emergency-room',
  'physical',
  'vaccines',
  'hospital-stay',
];

/** Only those whose state does not have the app's own benefit screens come here, and they have no share of the cost. */
const benefits = ({ account }: Visitor, say: Say): PortalPage => ({
  title: say('Benefits', 'Beneficios'),
  body:
    endOfCover(account, say) ??
    html`<h2>${account.planName}</h2>
      <p>${say('You pay nothing for covered care:', 'No paga nada por la atención cubierta:')}</p>
      ${medicalServices(say)
        .filter(({ id }) => FREE_CARE.includes(id))
        .map(({ name, places }) => card(name, places.join(', ')))}`,
});

/**
 * Shows the MRI approval and no other notice. A visitor whose notices do not include it reads that
 * there are no requests, even if they have notices of another kind.
 */
function authorizations(visitor: Visitor, say: Say): PortalPage {
  // The date, the provider and the number all come from this one notice, so this page and the list
  // of notices cannot disagree about them.
  const approval = getNotices(visitor).find(({ referenceNumber }) => referenceNumber === MRI_APPROVAL);
  // Stays undefined without an approval. The card that uses it is drawn only when there is one, so
  // the text never shows a missing date.
  const approvedOn = approval && formatDate(approval.date);
  return {
    title: say('Authorizations and referrals', 'Autorizaciones y referidos'),
    body: approval
      ? card(
          say('MRI', 'Resonancia magnética'),
          approval.serviceProvider,
          say(`Approved for care from ${approvedOn} on`, `Aprobada para la atención desde el ${approvedOn}`),
          say(`Notice ${approval.referenceNumber}`, `Aviso ${approval.referenceNumber}`),
        )
      : html`<p>${say('You have no requests.', 'No tiene solicitudes.')}</p>`,
  };
}

function spendingAccounts({ account }: Visitor, say: Say): PortalPage {
  // An account that carries a status of whatever kind is left out here. If that leaves none, the
  // page says so instead of staying blank.
  const current = accountsOf(account).filter(({ status }) => !status);
  const accounts = current.map((each) => toRecord(each, { account, say }));
  // The balance is compared with undefined and not tested for truth, so an account with 0 left
  // shows that amount. Without a balance the vendor's name takes the line, and if that is missing
  // too, card drops the line and shows the type alone.
  return {
    title: say('Spending accounts', 'Cuentas de gastos'),
    body: html`${
      accounts.length === 0
        ? html`<p>${say('You have no spending accounts.', 'No tiene cuentas de gastos.')}</p>`
        : accounts.map(({ balance, supportingInfo, type }) =>
            card(
              type?.display ?? '',
              // Whoever manages an account elsewhere reports no balance.
              balance?.availableBalance === undefined
                ? supportingInfo?.carveoutContent?.vendorDisplay
                : formatCurrency(balance.availableBalance),
            ),
          )
    }`,
  };
}

/**
 * The unused visitor holds the first place, so that say arrives second, as portalPage passes it.
 * The two long numbers become links inside card, while 711 is too short for the pattern and stays
 * plain text.
 */
const contactUs = (_visitor: Visitor, say: Say): PortalPage => ({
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

/**
 * Codes of the procedures on the cost page. As with FREE_CARE, this list only filters, and
 * proceduresFor decides the order.
 */
const PRICED = ['mri', 'colonoscopy', 'physical-therapy'];

/**
 * The member's town appears in the sentence only. Neither proceduresFor nor billedFor receives the
 * account, so moving a member to another town does not change the prices. Both ends of the range
 * go into the text as billedFor gives them, without formatCurrency.
 */
const costTools = ({ account }: Visitor, say: Say): PortalPage => ({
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

/**
 * Takes the kinds of provider marked as pcp. cardsNearby keeps to the member's town and to four
 * cards, and where nobody fits, the heading stands alone.
 */
const findCare = ({ account }: Visitor, say: Say): PortalPage => ({
  title: say('Find care', 'Buscar atención'),
  body: html`<h2>${say('Doctors near you', 'Médicos cerca de usted')}</h2>
    ${cardsNearby(account, say, (kind) => kinds[kind].pcp)}`,
});

/**
 * The same search as in findCare, narrowed to a single kind. It has no text for an empty result,
 * so a town without urgent care leaves the body without cards.
 */
const urgentCare = ({ account }: Visitor, say: Say): PortalPage => ({
  title: say('Urgent care', 'Atención de urgencia'),
  body: html`${cardsNearby(account, say, (kind) => kind === 'urgentCare')}`,
});

const riskForm = (_visitor: Visitor, say: Say): PortalPage => ({
  title: say('Health Risk Assessment', 'Evaluación de riesgos de salud'),
  body: card(
    say('Your yearly form', 'Su formulario anual'),
    say('The questions of the portal’s form would follow here.', 'Aquí seguirían las preguntas del formulario.'),
  ),
});

/**
 * Nothing is read from the visitor, so the advice is the same for every member.
 */
const carePlan = (_visitor: Visitor, say: Say): PortalPage => ({
  title: say('Your care plan', 'Su plan de cuidado'),
  body: card(
    say('Made with your care team', 'Hecho con su equipo de cuidado'),
    say(
      'See your doctor once a year, take your medicines as planned, and call the nurse line with any question.',
      'Vea a su médico una vez al año, tome sus medicamentos como se indicó y llame a enfermería si tiene preguntas.',
    ),
  ),
});

/**
 * card links the nurse line's number, but 988 has three digits where the pattern needs at least
 * ten, so it stays plain text.
 */
const emotionalSupport = (_visitor: Visitor, say: Say): PortalPage => ({
  title: say('Emotional Well-being', 'Bienestar emocional'),
  body: html`${card(
    say('24/7 nurse line', 'Enfermería 24/7'),
    '1-800-555-0124',
    say('Talk to somebody at any hour, at no cost', 'Hable con alguien a toda hora, sin costo'),
  )}
  ${card(say('In a crisis', 'En una crisis'), say('Call or text 988.', 'Llame o envíe un mensaje al 988.'))}`,
});

/**
 * The greeting takes the name from person and not from account. The waiting time is part of the
 * text and does not count down.
 */
const virtualVisit = ({ person: { firstName } }: Visitor, say: Say): PortalPage => ({
  title: say('Virtual visit', 'Visita virtual'),
  body: card(
    say(`Hello, ${firstName}. A doctor can see you soon.`, `Hola, ${firstName}. Un médico le atenderá pronto.`),
    say('Waiting time: about 8 minutes', 'Tiempo de espera: unos 8 minutos'),
  ),
});

function notices(visitor: Visitor, say: Say): PortalPage {
  // Keeps the order in which getNotices returns them. authorizations searches the same list, so an
  // MRI approval shows on both pages.
  const all = getNotices(visitor);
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

/**
 * Shows one service for each distinct first element. A Map keeps a key where it first appeared but
 * with the value set last: services keyed a, b, a give two cards, the third service and then the
 * second. The town is used in the heading only and does not filter the services. Names pass
 * through capitalize because here they serve as titles.
 */
const communityResources = ({ account: { address } }: Visitor, say: Say): PortalPage => ({
  title: say('Community Resources', 'Recursos comunitarios'),
  body: html`<h2>${say(`Help near ${address.city}`, `Ayuda cerca de ${address.city}`)}</h2>
    ${[...new Map(SERVICES.map((service) => [service[0], service])).values()].map(([, name, description]) =>
      card(capitalize(say(...name)), say(...description)),
    )}`,
});

/**
 * Stands apart because two addresses in NOTES use it, so a change of wording reaches both.
 */
const MATCHING: [title: Text, text: Text] = [
  ['How we match you with doctors', 'Cómo le buscamos el médico adecuado'],
  [
    'We look at your health, your claims and your language, and list first the doctors who suit them best.',
    'Tomamos en cuenta su salud, sus reclamaciones y su idioma, y mostramos primero a los médicos que mejor se adaptan.',
  ],
];

/** Pages on which little depends on the member. */
const NOTES: Record<string, [title: Text, text: Text]> = {
  'additional-insurance-policies': [
    ['Other insurance', 'Otro seguro'],
    [
      'We have no other insurance on file for you. If you have one, call 1-800-555-0100.',
      'No tenemos registrado otro seguro suyo. Si tiene uno, llame al 1-800-555-0100.',
    ],
  ],
  'benefits-programs': [
    ['Programs in your plan', 'Programas de su plan'],
    [
      'Your plan includes a nurse line, help with long-term conditions and discounts. To join, call 1-800-555-0100.',
      'Su plan incluye una línea de enfermería, ayuda con enfermedades crónicas y descuentos. Para inscribirse, llame al 1-800-555-0100.',
    ],
  ],
  'covid-home-test-kit': [
    ['COVID-19 tests at home', 'Pruebas de COVID-19 en casa'],
    [
      'Buy your tests at any pharmacy, and send us the receipt with a claim.',
      'Compre sus pruebas en cualquier farmacia y envíenos el recibo con una reclamación.',
    ],
  ],
  'grievance-appeal-form': [
    ['Grievances and appeals', 'Quejas y apelaciones'],
    [
      'Tell us what went wrong: call 1-800-555-0100, or write to P.O. Box 4100, Dayton, OH 45401.',
      'Cuéntenos qué salió mal: llame al 1-800-555-0100 o escriba a P.O. Box 4100, Dayton, OH 45401.',
    ],
  ],
  'my-health-records-import-records': [
    ['Import your records', 'Importe sus datos'],
    [
      'To bring in the records of a doctor outside your plan, sign in to that doctor’s portal here.',
      'Para traer los datos de un médico fuera de su plan, inicie sesión aquí en el portal de ese médico.',
    ],
  ],
  'norvix-specialty-information': [
    ['Norvix Specialty Pharmacy', 'Farmacia especializada Norvix'],
    [
      'Norvix sends you the medicines that need special care, such as injections. To order, call 1-800-555-0100.',
      'Norvix le envía los medicamentos que requieren cuidados especiales, como las inyecciones. Para pedirlos, llame al 1-800-555-0100.',
    ],
  ],
  'outstanding-balance': [
    ['Your pharmacy balance', 'Su saldo de farmacia'],
    ['You have paid for all your orders.', 'Ha pagado todos sus pedidos.'],
  ],
  partner: [
    ['Your benefits with our partner', 'Sus beneficios con nuestro socio'],
    [
      'You are logged in. Your coverage and your costs would follow here.',
      'Ya inició sesión. Aquí seguirían su cobertura y sus costos.',
    ],
  ],
  'personalized-match-learn-more-commercial': MATCHING,
  'personalized-match-learn-more-medicare': MATCHING,
  'pharmacy-consultation': [
    ['Call with a pharmacy specialist', 'Llamada con un especialista en farmacia'],
    [
      'To choose a time for a free call about your medicines, call 1-800-555-0100.',
      'Para elegir la hora de una llamada gratuita sobre sus medicamentos, llame al 1-800-555-0100.',
    ],
  ],
  'prescription-order-processing': [
    ['Your order', 'Su pedido'],
    ['You have no order in progress.', 'No tiene ningún pedido en curso.'],
  ],
  'plan-notifications': [
    ['Your reminders', 'Sus recordatorios'],
    [
      'We write to you about claims, prescriptions and checkups. To change that, call 1-800-555-0100.',
      'Le escribimos sobre reclamaciones, recetas y chequeos. Para cambiarlo, llame al 1-800-555-0100.',
    ],
  ],
};

/**
 * Runs once when the module loads, but say is called only when a page is asked for, so the
 * language is settled for each request: 'plan-notifications' becomes a function that gives 'Your
 * reminders' or 'Sus recordatorios'. withLinks comes after the choice of language and links the
 * phone numbers in either text. In portalPages these are spread after pharmacyPages, so a name in
 * both would show the note, and the entries written below the spread win over the two.
 */
const notes = mapValues(NOTES, ([title, text]) => (_visitor: Visitor, say: Say): PortalPage => ({
  title: say(...title),
  body: html`<p class="card">${withLinks(say(...text))}</p>`,
}));

/** The pages that have something of their own to show, by the last part of their address. */
export const portalPages: Partial<Record<string, (visitor: Visitor, say: Say) => PortalPage>> = {
  careevolution: carePlan,
  ...pharmacyPages,
  ...notes,
  authorizations,
  'authorizations-and-referrals': authorizations,
  benefits,
  'benefits-prior-authorization': authorizations,
  'community-resources': communityResources,
  'contact-us-overview': contactUs,
  'emotional-wellbeing-resources': emotionalSupport,
  'find-care': findCare,
  'find-urgent-care': urgentCare,
  hraform: riskForm,
  'know-your-cost': costTools,
  'notices-of-action': notices,
  'spending-accounts': spendingAccounts,
  'virtual-visit': virtualVisit,
};
