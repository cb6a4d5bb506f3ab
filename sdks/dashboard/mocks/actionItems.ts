/*
 * Builds sample action items and the response that carries them. A compact table holds what
 * differs between items, and mockActionItems adds the shared fields and derives the link type and
 * score of each. The say function picks the language of each text, so one table serves English and
 * Spanish. actionItemsResponse wraps whatever list it is given, including an empty one, in fixed
 * ids.
 */
import { AppUrl, Dashboard } from '@core/models';

import type { ActionItemDTO, ActionItemsResponse } from '../services/personalization/wire';

const { Category, LinkType, Status, Subcategory } = Dashboard.ActionItem;

/**
 * Gets both wordings of a text and returns the one to show.
 */
type Say = (english: string, spanish: string) => string;
/**
 * Positions matter: mockActionItems destructures a row in this order. The subcategory is last
 * because it may be left out, and is then undefined.
 */
type Row = [id: string, category: string, url: string, header: string, body: string, subcategory?: string];

/**
 * A function, because the texts depend on say. Order and wording are both relied on: the position
 * sets the relevancy score, and the home tests take the first row with slice, look for the header
 * 'Go paperless' and expect display orders that follow this sequence.
 */
const rows = (say: Say): Row[] => [
  [
    'refill-due',
    Category.PHARMACY,
    AppUrl.REFILL_RENEW,
    say('A prescription is ready to refill', 'Una receta está lista para reponer'),
    say('You have <b>5 days</b> of atorvastatin left.', 'Le quedan <b>5 días</b> de atorvastatina.'),
    Subcategory.PRESCRIPTION_REFILLS,
  ],
  [
    'yearly-checkup',
    Category.CARE,
    AppUrl.FIND_CARE_SEARCH,
    say('Book your yearly checkup', 'Programe su chequeo anual'),
    say('It costs you nothing in your network.', 'No tiene costo dentro de su red.'),
  ],
  [
    'go-paperless',
    Category.PROFILE,
    AppUrl.PROFILE,
    say('Go paperless', 'Elija documentos digitales'),
    say('Get letters and statements online.', 'Reciba cartas y resúmenes en línea.'),
  ],
  [
    'plan-documents',
    Category.BENEFITS,
    AppUrl.DOCUMENTS,
    say('Your plan documents are ready', 'Sus documentos del plan están listos'),
    say('See what your plan covers this year.', 'Vea lo que cubre su plan este año.'),
  ],
  [
    'home-delivery',
    Category.KESTROVA_PHARMACY,
    AppUrl.AUTOMATIC_REFILL_RENEW,
    say('Try automatic refills', 'Pruebe los resurtidos automáticos'),
    say('We send your medicine before it runs out.', 'Le enviamos su medicamento antes de que se acabe.'),
  ],
  [
    'choose-doctor',
    Category.CARE,
    AppUrl.PRIMARY_CARE_PROVIDER,
    say('Confirm your primary care doctor', 'Confirme su médico de atención primaria'),
    say('One doctor who knows you makes care simpler.', 'Un médico que le conoce simplifica su atención.'),
  ],
  [
    'flu-shot',
    Category.PROGRAMS,
    'https://www.vaccines.example/flu',
    say('Get your flu shot', 'Vacúnese contra la gripe'),
    say('It is free at most network pharmacies.', 'Es gratis en la mayoría de las farmacias de la red.'),
  ],
  [
    'spending-account',
    Category.BILL_PAY,
    AppUrl.SPENDING_ACCOUNTS,
    say('Check your spending account', 'Revise su cuenta de gastos'),
    say('See your balance, and what you can pay with it.', 'Vea su saldo y lo que puede pagar con él.'),
  ],
  [
    'compare-prices',
    Category.PHARMACY,
    AppUrl.PRICE_A_MEDICATION,
    say('Compare medicine prices', 'Compare precios de medicamentos'),
    say('A generic may cost you less.', 'Un genérico puede costarle menos.'),
  ],
  [
    'other-insurance',
    Category.PROFILE,
    AppUrl.ADDITIONAL_INSURANCE_POLICIES,
    say('Do you have other insurance?', '¿Tiene otro seguro?'),
    say('Telling us helps your claims get paid sooner.', 'Avisarnos ayuda a pagar antes sus reclamaciones.'),
  ],
  [
    'nearby-pharmacy',
    Category.PHARMACY,
    AppUrl.FIND_PHARMACY,
    say('Find a preferred pharmacy', 'Busque una farmacia preferida'),
    say('Your copays are lowest there.', 'Allí sus copagos son los más bajos.'),
  ],
  [
    'share-access',
    Category.PROFILE,
    AppUrl.MANAGE_ACCESS,
    say('Let someone you trust help', 'Deje que alguien de confianza le ayude'),
    say('Choose who can see your plan.', 'Elija quién puede ver su plan.'),
  ],
  [
    'plan-alerts',
    Category.PROGRAMS,
    AppUrl.PLAN_NOTIFICATIONS,
    say('Choose your reminders', 'Elija sus recordatorios'),
    say('Hear from us only about what matters to you.', 'Reciba avisos solo de lo que le importa.'),
  ],
];

/**
 * Without an argument the items are in English.
 */
export function mockActionItems(say: Say = (english) => english): ActionItemDTO[] {
  // A url that starts with a slash becomes an app link and any other an external one, as with the
  // flu-shot row. The score falls by one per row, from '100' for the first to '88' for the
  // thirteenth, so the list is already in descending relevance.
  return rows(say).map(([actionId, nbaCategory, url, header, body, nbaSubCategory], index) => ({
    actionId,
    body,
    header,
    isDismissible: true,
    likelihoodscore: '0.9',
    link: { type: url.startsWith('/') ? LinkType.APP_LINK : LinkType.EXTERNAL_LINK, url },
    nbaCategory,
    nbaSubCategory,
    relevancyscore: String(100 - index),
    status: Status.PENDING,
  }));
}

/**
 * The root response id differs from the plain response id, which lets a test tell which of the two
 * was sent back. The default session id equals the one that dashboardMocks gives for
 * GET_PERSONALIZATION_SESSION_ID.
 */
export const actionItemsResponse = (actionList: ActionItemDTO[], sessionId = 'session-1'): ActionItemsResponse => ({
  actionList,
  nbaExperimentationId: 'experiment-7',
  nbaModelId: 'model-3',
  nbaResponseId: 'response-1',
  nbaRootResponseId: 'root-response-1',
  personFactsLastUpdatedTMS: '2026-01-05T08:00:00Z',
  personalizedSessionId: sessionId,
});
