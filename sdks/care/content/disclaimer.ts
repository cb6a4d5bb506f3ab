import type { Translate } from '@core/content';

/** By the id of the vendor that asks for consent. */
export const disclaimerTexts = (t: Translate) => ({
  cancel: t('Cancel', 'Cancelar'),
  continue: t('Continue', 'Continuar'),
  headway: {
    title: t('You are going to another company', 'Va a pasar a otra empresa'),
    body: t(
      'Virtual therapy is provided by a separate company. To find out what your plan covers, it needs your name, date of birth and member ID.',
      'La terapia virtual la ofrece una empresa independiente. Para saber lo que cubre su plan, necesita su nombre, fecha de nacimiento e identificación de miembro.',
    ),
    consentStatement: t(
      'What you tell the therapist is protected by that company’s own privacy policy.',
      'Lo que le cuente al terapeuta está protegido por la política de privacidad de esa empresa.',
    ),
    consentBody: t('I agree to share this information', 'Acepto compartir esta información'),
  },
});
