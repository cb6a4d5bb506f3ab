/*
 * Shows in-app messages to accounts that have the notified trait and hides each one once the
 * person has responded to it. The messages are rebuilt in the member's language on every call,
 * while their ids stay fixed and tie feedback to a message. Feedback adds the id to a set kept per
 * person, and the next request filters by that set.
 */
import { z } from 'zod';

import { Dashboard } from '@core/models';
import type { InAppMessageDTO, InAppNotificationsResponse } from '@sdks/dashboard/services/notifications/wire';

import type { Call } from '../../backend/Call';
import { HttpError } from '../../backend/HttpError';
import { rememberFor } from '../../state';

const { InappMessageIntents: Intent, TriggerStatus } = Dashboard.Notifications;

/**
 * Holds message ids. Renaming an id in messages makes an answered message show up again.
 */
const answeredBy = rememberFor(() => new Set<string>());

/**
 * The desc texts are HTML, so translations need the same tags in both languages. The buttons name
 * the triggerStatus for their choice; visit-questions has none.
 */
const messages = ({ say }: Call): InAppMessageDTO[] => [
  {
    id: 'open-enrollment',
    intent: Intent.EMPLOYER_MESSAGE,
    modalHeader: say('A message from your employer', 'Un mensaje de su empleador'),
    header: say('Open enrollment starts soon', 'Pronto comienza la inscripción abierta'),
    desc: say(
      '<p>You will have <b>three weeks</b> to review your plan and add family members.</p><p><a href="https://www.employer.example/enrollment">Read the enrollment guide</a></p>',
      '<p>Tendrá <b>tres semanas</b> para revisar su plan y agregar familiares.</p><p><a href="https://www.employer.example/enrollment">Lea la guía de inscripción</a></p>',
    ),
    buttons: [{ title: say('Got it', 'Entendido'), triggerStatus: TriggerStatus.ACTED_UPON }],
  },
  {
    id: 'nurse-call',
    intent: Intent.INTERVENTION_ACTION,
    header: say('Would you like a call from a nurse?', '¿Desea una llamada de enfermería?'),
    desc: say(
      '<p>After your recent visit, a nurse can help you:</p><ul><li>understand your medicines</li><li>book your follow-up</li></ul>',
      '<p>Tras su visita reciente, el personal de enfermería puede ayudarle a:</p><ul><li>entender sus medicamentos</li><li>programar su seguimiento</li></ul>',
    ),
    buttons: [
      { title: say('Yes, call me', 'Sí, llámenme'), triggerStatus: TriggerStatus.INTERVENTION_YES },
      { title: say('No, thanks', 'No, gracias'), triggerStatus: TriggerStatus.INTERVENTION_NO },
    ],
  },
  {
    id: 'visit-questions',
    intent: Intent.INTERVENTION_INFORMATION,
    header: say('Write down your questions', 'Anote sus preguntas'),
    desc: say('<p>Bring them to your next visit.</p>', '<p>Llévelas a su próxima consulta.</p>'),
  },
];

export function getNotifications(call: Call): InAppNotificationsResponse {
  const waiting = call.account.traits.includes('notified') ? messages(call) : [];
  // Someone who has answered nurse-call still gets open-enrollment and visit-questions, in that
  // order.
  return { messages: waiting.filter(({ id }) => !answeredBy(call.person).has(id)) };
}

/**
 * The whole report is checked although just msgId is used afterwards, so a wrong triggerStatus
 * does not match even for a known message.
 */
const feedback = z.object({
  intent: z.string(),
  isLinkClicked: z.boolean(),
  msgId: z.string(),
  triggerStatus: z.enum(TriggerStatus),
});

export function receiveFeedback(call: Call): void {
  const { msgId } = call.parse(feedback);
  // Looks through the full list and not the waiting one, so a second report on an answered message
  // passes and leaves the set as it was. An unknown id throws before anything is remembered.
  if (!messages(call).some(({ id }) => id === msgId)) throw new HttpError(404, 'There is no such message.');
  answeredBy(call.person).add(msgId);
}
