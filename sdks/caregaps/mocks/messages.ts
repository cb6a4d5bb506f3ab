/*
 * Builds five demo care gap messages in the language that a `say` callback picks, and groups them
 * into the three lists of a care gap answer. `identity` gives the fields the messages share; each
 * message spreads it first and then adds or overrides its own. `byList` does the grouping by
 * status, apart from the building, so a caller can change the messages in between.
 */
import { AppUrl, CareGapStatus, ClinicalRulesEngineCareGapStatus, Icon } from '@core/models';

import type { CareGapMessage, CareGapMessages } from '../services/types';

/**
 * Gets both texts and returns one of them, so a single list of messages serves either language.
 */
type Say = (english: string, spanish: string) => string;

/**
 * Ids and tags follow from the two arguments: rank 1 gives the rule `R4101`. The status begins as
 * OPEN, so a message in another state must set `status` after the spread.
 */
const identity = (messageId: string, rank: number) => ({
  archiveAnalyticTag: `Care Gap - ${messageId} - Archive`,
  bookmarkAnalyticTag: `Care Gap - ${messageId} - Bookmark`,
  ctaAnalyticTag: `Care Gap - ${messageId} - Action`,
  linkType: 'link',
  messageId,
  rank,
  ruleId: `R${4100 + rank}`,
  status: CareGapStatus.OPEN,
  webUrl: `https://www.tavrin.example/health/${messageId}`,
});

/**
 * Two messages are open, one is bookmarked and two are acknowledged, the last of them also hard
 * closed. Only the open ones have a button text and a `mobileUrl`.
 */
export const demoMessages = (say: Say, lastUpdatedDate: string): CareGapMessage[] => [
  {
    ...identity('flu-shot', 1),
    body: say(
      'A yearly flu shot protects you and the people around you, and your plan covers it in full.',
      'La vacuna anual contra la gripe le protege a usted y a quienes le rodean, y su plan la cubre por completo.',
    ),
    ctaText: say('See my checklist', 'Ver mi lista'),
    mobileIcon: Icon.SYRINGE,
    mobileUrl: AppUrl.PREVENTIVE_CARE_GUIDE,
    title: say('Time for your flu shot', 'Es hora de vacunarse contra la gripe'),
  },
  {
    ...identity('home-delivery', 2),
    body: say(
      'Get a 90-day supply of the medicines you take every day, sent to your door.',
      'Reciba en su casa un suministro de 90 días de los medicamentos que toma a diario.',
    ),
    ctaText: say('See my prescriptions', 'Ver mis recetas'),
    mobileIcon: Icon.PILL,
    mobileUrl: AppUrl.PRESCRIPTIONS,
    title: say('Never miss a refill', 'No se quede sin sus medicamentos'),
  },
  {
    ...identity('hearing-test', 3),
    body: say(
      'A hearing test can find problems before you notice them.',
      'Un examen de la audición puede detectar problemas antes de que los note.',
    ),
    lastUpdatedDate,
    mobileIcon: Icon.HEARING,
    status: CareGapStatus.BOOKMARKED,
    title: say('Have your hearing checked', 'Hágase un examen de la audición'),
  },
  {
    ...identity('blood-pressure', 4),
    body: say('Knowing your numbers helps protect your heart.', 'Conocer sus cifras ayuda a proteger su corazón.'),
    lastUpdatedDate,
    mobileIcon: Icon.HEART_WITH_PULSE,
    status: CareGapStatus.ACKNOWLEDGED,
    title: say('Check your blood pressure', 'Mídase la presión arterial'),
  },
  {
    ...identity('cholesterol-test', 5),
    body: say('A simple blood test shows your cholesterol.', 'Un simple análisis de sangre muestra su colesterol.'),
    messageStatus: ClinicalRulesEngineCareGapStatus.HARD_CLOSED,
    mobileIcon: Icon.HEART_HEALTH,
    status: CareGapStatus.ACKNOWLEDGED,
    title: say('Get a cholesterol test', 'Hágase una prueba de colesterol'),
  },
];

/**
 * The five demo messages give no archived, three available (two open, one bookmarked) and two
 * completed. A message whose status is in none of the three calls below is left out.
 */
export function byList(messages: CareGapMessage[]): CareGapMessages['messageInfo'] {
  const having = (...statuses: CareGapStatus[]) => messages.filter(({ status }) => statuses.includes(status));
  return {
    archivedMessages: having(CareGapStatus.ARCHIVED),
    availableMessages: having(CareGapStatus.OPEN, CareGapStatus.BOOKMARKED),
    completedMessages: having(CareGapStatus.ACKNOWLEDGED),
  };
}
