/*
 * Builds the texts that offer the member a chat with a representative, with one label each for
 * accepting and declining.
 */
import type { Translate } from '@core/content';

export const interventionTexts = (t: Translate) => ({
  accept: t('Chat now', 'Chatear ahora'),
  decline: t('Not now', 'Ahora no'),
  message: t(
    'A representative can help you with this right now.',
    'Nuestro equipo puede ayudarle con esto ahora mismo.',
  ),
  title: t('Would you like some help?', '¿Le ayudamos?'),
});
