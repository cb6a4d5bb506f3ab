/*
 * Supplies the wording for starting a claim: the landing page with its cards, the questions that
 * lead to a form, the warning on leaving, and the first details about the care or purchase.
 * `centerTexts` builds it all in one call for the given translator. The top-level keys each hold
 * the texts of one screen or drawer, and a single retry sentence is shared between two of the
 * error messages.
 */
import type { Translate } from '@core/content';
import { outsideUrl, ownUrl } from '@platform/settings';

/**
 * The forms link is computed on each call and does not pass through `t`, so it is the same address
 * whichever language is being built.
 */
export const centerTexts = (t: Translate) => {
  // Shared by the two errors that leave nothing to do but wait. The failed check for a saved claim
  // has its own body instead, because the member can still start a new claim then.
  const tryLater = t('Please try again in a few minutes.', 'Inténtelo de nuevo en unos minutos.');
  // The `value` of a claim type answers "is this a test kit?": medical care is `false` and the kit
  // is `true`, so a missing answer must be told apart from `false`. In the leave drawer, go by the
  // wording and not the key: `cancel` is labelled "Leave" and `continue` is labelled "Stay here".
  // The test kit's details reuse the `dateOfService` keys with purchase date wording, but have no
  // `country` or `injuryQuestion`, so code that handles both kinds must not read those two without
  // a check.
  return {
    onlineMemberSubmittedClaimsCenter: {
      title: t('Paid for care yourself?', '¿Pagó su atención de su bolsillo?'),
      description: t(
        'Send us the bill, and we’ll pay you back for what your plan covers.',
        'Envíenos la factura y le reembolsaremos lo que cubra su plan.',
      ),
      shortcuts: t('Or go straight to', 'O vaya directamente a'),
      cards: {
        submit: {
          title: t('Start a new claim', 'Iniciar una reclamación nueva'),
          subtitle: t(
            'Answer a few questions to find the right form',
            'Responda unas preguntas para dar con el formulario',
          ),
        },
        draft: {
          title: t('Finish your saved claim', 'Terminar su reclamación guardada'),
          subtitle: t('Check what we read, and send it', 'Revise lo que leímos y envíela'),
        },
        submitted: {
          title: t('Submitted claims', 'Reclamaciones presentadas'),
          subtitle: t('See the status of what you’ve sent', 'Vea el estado de lo que ha enviado'),
        },
        medical: { title: t('Medical claims', 'Reclamaciones médicas') },
        pharmacy: { title: t('Pharmacy claims', 'Reclamaciones de farmacia') },
        supplemental: { title: t('Supplemental benefits', 'Beneficios suplementarios') },
      },
      questionnaireApiError: {
        body: tryLater,
        title: t('We can’t start a claim right now', 'No podemos iniciar una reclamación en este momento'),
      },
    },
    onlineMemberSubmittedClaimsQuestionAnswers: {
      formsUrl: outsideUrl(ownUrl('/forms')),
      next: t('Next', 'Siguiente'),
      supplementalPatientDetailsApiError: {
        body: tryLater,
        title: t('We couldn’t find who has this benefit', 'No pudimos ver quién tiene este beneficio'),
      },
    },
    claimsSubmissionCenterDrawer: {
      cancel: t('Leave', 'Salir'),
      continue: t('Stay here', 'Quedarme aquí'),
      description: t('Your answers so far won’t be saved.', 'No se guardarán las respuestas que ha dado.'),
      title: t('Leave this claim?', '¿Desea salir de esta reclamación?'),
    },
    onlineClaimsSubmissionClaimType: {
      apiError: {
        body: t('You can still start a new claim.', 'De todos modos puede iniciar una reclamación nueva.'),
        retry: t('Try again', 'Intentar de nuevo'),
        title: t('We couldn’t check for a saved claim', 'No pudimos ver si tiene una reclamación guardada'),
      },
      title: t('Tell us about your claim', 'Cuéntenos sobre su reclamación'),
      claimTypeQuestion: t('What is the claim for?', '¿Para qué es la reclamación?'),
      claimTypes: [
        { label: t('Medical care', 'Atención médica'), value: false },
        { label: t('An at-home COVID-19 test kit', 'Un kit de prueba de COVID-19 en casa'), value: true },
      ],
      pharmacyBenefitQuestion: t(
        'Did you use your pharmacy benefit to pay for the kit?',
        '¿Usó su beneficio de farmacia para pagar el kit?',
      ),
    },
    onlineClaimsSubmissionDomestic: {
      medical: {
        title: t('About your care', 'Sobre su atención'),
        country: t('Country', 'País'),
        dateOfService: t('Date of service', 'Fecha del servicio'),
        dateOfServiceAccessibilityLabel: t('About the date of service', 'Acerca de la fecha del servicio'),
        dateOfServiceTooltipBody: t(
          'The day the care was given, as shown on the bill. If there are several, choose the first.',
          'El día en que se prestó la atención, según la factura. Si hay varios, elija el primero.',
        ),
        dateOfServiceTooltipTitle: t('Date of service', 'Fecha del servicio'),
        injuryQuestion: t('Was this care for an injury at work?', '¿Fue esta atención por una lesión en el trabajo?'),
      },
      testKit: {
        title: t('About your purchase', 'Sobre su compra'),
        dateOfService: t('Date of purchase', 'Fecha de compra'),
        dateOfServiceAccessibilityLabel: t('About the date of purchase', 'Acerca de la fecha de compra'),
        dateOfServiceTooltipBody: t('The date printed on your receipt.', 'La fecha impresa en su recibo.'),
        dateOfServiceTooltipTitle: t('Date of purchase', 'Fecha de compra'),
      },
    },
  };
};
