import { FormType } from '@models/lib/claims';

import { cannotTell, type Translate } from '@core/content';

/** Claims that members submit themselves. */
export const submission = (t: Translate) => {
  const start = t('Start', 'Comenzar');
  const withPhoto = t(
    'Have your itemized bill or receipt at hand. You will be asked for a photo or a file of it.',
    'Tenga a mano su factura detallada o su recibo. Le pediremos una foto o un archivo.',
  );
  const howToSend = t(
    'Have your itemized bill or receipt at hand. Next we show you how to send it with your claim.',
    'Tenga a mano su factura detallada o su recibo. A continuación le mostramos cómo enviarlo con su reclamación.',
  );
  return {
    attachmentField: {
      pickFailed: t(
        'We couldn’t add your file. Please try again.',
        'No pudimos agregar su archivo. Inténtelo de nuevo.',
      ),
    },
    claimsSubmissionFormTypeSelection: {
      back: t('Back', 'Atrás'),
      backAccessibilityLabel: t('Back to the previous step', 'Atrás, al paso anterior'),
      continue: t('Continue', 'Continuar'),
    },
    claimsSubmissionLanding: {
      body: {
        description: t(
          'If your provider sends us the bill, there is nothing for you to do.',
          'Si su proveedor nos envía la factura, usted no tiene que hacer nada.',
        ),
        subtitle: t(
          'Did you pay for care yourself? Choose what it was, and ask for your money back.',
          '¿Pagó la atención de su bolsillo? Elija de qué se trata y pida su reembolso.',
        ),
      },
      header: { title: t('What would you like to claim?', '¿Qué desea reclamar?') },
    },
    claimSubmissionActions: { defaultButton: start },
    claimSubmissionConfirmation: {
      additionalDescription: t(
        'We will let you know as soon as we have decided, or if we need anything else.',
        'Le avisaremos en cuanto hayamos decidido, o si necesitamos algo más.',
      ),
      description: t('We have received your claim.', 'Hemos recibido su reclamación.'),
      heading: t('Thank you', 'Gracias'),
      icon: 'check',
      primaryButton: t('Submit another claim', 'Enviar otra reclamación'),
      secondaryButton: t('View submitted claims', 'Ver reclamaciones enviadas'),
    },
    claimSubmissionTypes: { defaultButton: start },
    hostSubmission: {
      button: t('Go to the form', 'Ir al formulario'),
      messages: {
        dental: howToSend,
        medical: withPhoto,
        prescriptions: howToSend,
        'spending-account': t(
          'Have your receipt at hand. Next we show you how to ask for money back from your account.',
          'Tenga a mano su recibo. A continuación le mostramos cómo pedir un reembolso de su cuenta.',
        ),
        'supplement-health': withPhoto,
        vision: howToSend,
      },
      title: t('Submit your claim', 'Envíe su reclamación'),
      titles: {
        dental: t('Submit a dental claim', 'Enviar una reclamación dental'),
        medical: t('Submit a medical claim', 'Enviar una reclamación médica'),
        prescriptions: t('Submit a prescription claim', 'Enviar una reclamación de medicamentos'),
        'spending-account': t('Use your spending account', 'Usar su cuenta de gastos'),
        'supplement-health': t('Submit a supplemental claim', 'Enviar una reclamación suplementaria'),
        vision: t('Submit a vision claim', 'Enviar una reclamación de la vista'),
      },
    },
    questionnaireForm: {
      submitFailed: t(
        'We couldn’t send your claim. Everything you entered is still here. Please try again.',
        'No pudimos enviar su reclamación. Todo lo que escribió sigue aquí. Inténtelo de nuevo.',
      ),
      submitted: t('Claims you submitted', 'Reclamaciones que envió'),
      submitUnsettled: cannotTell(t, 'Claims you submitted', 'Reclamaciones que envió'),
    },
    questionnaireValidation: {
      futureDate: t('This date is in the future. Please check it.', 'Esta fecha es futura. Revísela.'),
      invalidValue: t('Please enter a valid value', 'Ingrese un valor válido'),
      maxLength: t('Must be no more than ${limit} characters', 'Debe tener como máximo ${limit} caracteres'),
      maxValue: t('Must be no more than ${limit}', 'Debe ser como máximo ${limit}'),
      minLength: t('Must be at least ${limit} characters', 'Debe tener al menos ${limit} caracteres'),
      minValue: t('Must be at least ${limit}', 'Debe ser al menos ${limit}'),
      required: t('Please answer this question', 'Responda esta pregunta'),
    },
    repeatableGroup: {
      add: t('Add an entry', 'Agregar una entrada'),
      cancel: t('Cancel', 'Cancelar'),
      save: t('Add', 'Agregar'),
    },
    supplementalClaimForm: {
      patient: t('Patient', 'Paciente'),
      titles: {
        [FormType.Accident]: t('Accident claim', 'Reclamación por accidente'),
        [FormType.Care]: t('Hospital care claim', 'Reclamación por atención hospitalaria'),
        [FormType.Critical]: t('Critical illness claim', 'Reclamación por enfermedad grave'),
        [FormType.HealthScreening]: t('Health screening claim', 'Reclamación por examen preventivo'),
        [FormType.Indemnity]: t('Hospital stay claim', 'Reclamación por hospitalización'),
      },
    },
    timeField: { add: t('Add a time', 'Agregar una hora'), remove: t('Remove', 'Quitar') },
  };
};
