/*
 * Builds a sample intervention in a language that the caller chooses, and offers the English one
 * as a canned answer.
 */
import { body, bullets, h1, h5 } from '@core/content';
import { CallInterventions } from '@core/models';
import { mocksOf } from '@core/service';

import type { Intervention, interventionEndpoints } from '../interventions/services/endpoints';

/**
 * Receives both wordings and returns the one to show: (english, spanish) => spanish gives the
 * Spanish text.
 */
type Say = (english: string, spanish: string) => string;

/**
 * Both languages come from one structure, so id, status and layout cannot drift apart. A new text
 * needs both wordings here.
 */
export const followUpIntervention = (say: Say): Intervention => ({
  id: 'intv-2041',
  status: CallInterventions.InterventionStatus.UNREAD,
  template: 'call-follow-up',
  showMessageCenterLink: true,
  content: [
    h1(say('Following up on your call', 'Seguimiento de su llamada')),
    body(
      say(
        'You asked us about physical therapy. Good news: your plan covers it, and you do not need a referral.',
        'Nos preguntó por la fisioterapia. Buenas noticias: su plan la cubre y no necesita un referido.',
      ),
    ),
    h5(say('Before your first visit', 'Antes de su primera consulta')),
    bullets(
      body(say('Choose a therapist in your network.', 'Elija un terapeuta de su red.')),
      body(
        say(
          'Bring your ID card and a list of your medicines.',
          'Lleve su tarjeta de identificación y la lista de sus medicamentos.',
        ),
      ),
    ),
  ],
});

/**
 * The answer is built once, when the module loads. UPDATE_INTERVENTION has a fixed empty answer,
 * and nothing here changes the status from UNREAD after an update.
 */
export const interventionMocks = mocksOf<typeof interventionEndpoints>({
  both: { GET_INTERVENTION: followUpIntervention((english) => english), UPDATE_INTERVENTION: {} },
});
