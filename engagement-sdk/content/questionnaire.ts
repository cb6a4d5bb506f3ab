/*
 * Assembles the English and Spanish text for health questionnaires, from the consent notice
 * through answering, saving and errors to the list of completed assessments. The builder first
 * asks `byQuestionnaire` for its texts, using the same `t`, then merges them with the groups
 * written here. One of those texts, `navHeaderTitle`, is moved into a nested group, while the rest
 * stay at the top level. Some strings are finished sentences; others are templates with tokens, or
 * fragments that begin with a space or a full stop and need text in front of them.
 */
import { inBothLanguages } from '@core/content';

import { byQuestionnaire } from './byQuestionnaire';

/**
 * Tokens must be spelled the same in both languages and in whatever fills them in, including the
 * space in `{estimated time}`. `${dynamicValue}` sits in ordinary quotes, so JavaScript leaves it
 * as literal text; backticks would make it look for a variable of that name while the object is
 * built. With 3 put in its place, the title reads 'You have 3 unanswered question(s)'. Keep the
 * leading space of `maxChar`: 200 joined to it gives '200 characters at most'. The labels starting
 * with '. ' likewise close the text before them, so a screen reader hears two sentences.
 */
export const questionnaire = inBothLanguages((t) => {
  // Taking `navHeaderTitle` out here keeps it from appearing at the top level through the spread;
  // it is returned only as `digitalQuestionnaireContent.navHeaderTitle`. The remaining keys are
  // spread before the literal groups, so on a name clash the group below wins. That merge is
  // shallow: if `byQuestionnaire` returned its own `bannerContent`, the whole group would be
  // replaced, not combined key by key. A new key added to `byQuestionnaire` passes through without
  // a change here, unless it shares a name with one of these groups.
  const { navHeaderTitle, ...setsOfTexts } = byQuestionnaire(t);
  return {
    ...setsOfTexts,
    adaGinaScreenContent: {
      accept: t('I Agree', 'Acepto'),
      bullets: {
        benefits: t(
          'Your answers do not change your benefits or what you pay for them.',
          'Sus respuestas no cambian sus beneficios ni lo que paga por ellos.',
        ),
        choice: t('Taking part is your choice.', 'Participar es su decisión.'),
        employer: t('Your employer never sees your answers.', 'Su empleador nunca ve sus respuestas.'),
      },
      decline: t('No, Thanks', 'No, gracias'),
      error: t(
        'We’re sorry, but your choice could not be saved. Please try again.',
        'Lo sentimos, pero no se pudo guardar su elección. Vuelva a intentarlo.',
      ),
      purpose: t(
        'This check-in asks about your health and your habits. We use your answers to suggest programs and information that fit you.',
        'Este registro pregunta sobre su salud y sus hábitos. Usamos sus respuestas para sugerirle programas e información adecuados para usted.',
      ),
      title: t('Notice and Authorization', 'Aviso y autorización'),
    },
    bannerContent: {
      unansweredRequiredQuestionsBanner: {
        body: t(
          'In order to submit your health check-in, you must answer all the required questions.',
          'Para enviar tu Chequeo de Salud, tienes que responder todas las preguntas requeridas.',
        ),
        title: t('You have ${dynamicValue} unanswered question(s)', 'Tienes ${dynamicValue} pregunta(s) sin responder'),
      },
    },
    categoryContent: {
      edit: t('EDIT', 'EDITAR'),
      header: t('Health Assessment', 'Valoración de Salud'),
      headerDesc: t(
        'Get a comprehensive picture of your health and lifestyle habits.',
        'Obtenga una imagen completa de sus hábitos de salud y estilo de vida.',
      ),
      loading: t('Retrieving categories...', 'Recuperando categorías...'),
      title: t('Complete each section in any order', 'Complete cada sección en cualquier orden'),
    },
    clinicalContent: {
      apiError: t(
        'We’re sorry, but we encountered an error. Please try again or contact support.',
        'Lo sentimos, pero encontramos un error. Vuelva a intentarlo o póngase en contacto con el soporte.',
      ),
      buttonReload: t('Reload', 'Recargar'),
      defaultGet: t(
        "Sorry, we couldn't load your questionnaire card. Please try again later.",
        'Lo sentimos, no pudimos cargar su tarjeta de cuestionario. Por favor, inténtelo de nuevo más tarde',
      ),
      header: t('Manage My Health', 'Manejar Mi salud'),
      loading: t('Retrieving the questionnaire info...', 'Obteniendo la información del cuestionario...'),
    },
    digitalQuestionnaireButtonsContent: {
      save: {
        accessibilityHintForDisabledState: t('Answer a question to save', 'Responda una pregunta para guardar'),
        accessibilityHintForEnabledState: t('Saves the answers so far', 'Guarda las respuestas dadas hasta ahora'),
        value: t('Save', 'Guardar'),
      },
    },
    digitalQuestionnaireContent: {
      drawer: {
        desc: {
          tryAgain: t(
            'Something went wrong on our side. Please try again.',
            'Algo salió mal de nuestro lado. Vuelva a intentarlo.',
          ),
        },
        title: { tryAgain: t('That didn’t work', 'Eso no funcionó') },
        tryAgain: t('Try Again', 'Vuelva a intentarlo'),
      },
      inputErrors: {
        EMAIL: t('Enter an email address such as name@example.com', 'Ingrese un correo como nombre@example.com'),
        INTEGER: t('Enter a whole number', 'Ingrese un número entero'),
        other: t('Check this answer', 'Revise esta respuesta'),
        PHONE: t('Enter a phone number with 10 digits', 'Ingrese un número de teléfono de 10 dígitos'),
        SPECIAL_CHARACTER: t(
          'Use only letters without accents, digits, spaces and hyphens',
          'Use solo letras (sin acentos ni ñ), dígitos, espacios y guiones',
        ),
        ZIP: t('Enter a ZIP code with 5 or 9 digits', 'Ingrese un código postal de 5 o 9 dígitos'),
      },
      inputUI: {
        calendarButton: t('Select Date', 'Seleccionar fecha'),
        calendarTitle: t('Choose a date', 'Elija una fecha'),
        maxChar: t(' characters at most', ' caracteres como máximo'),
      },
      navHeaderTitle,
      navigationButton: { doThisLater: t('Do This Later', 'Hacer esto más tarde') },
    },
    digitalQuestionnaireCompletedViewContent: {
      completedDateTitle: t('DATE COMPLETED', 'Fecha de finalización'),
      description: t(
        'Here’s the list of the dates you completed the health check-in.',
        'Aquí está la lista de las fechas en las que completó el chequeo de salud.',
      ),
      dobLabel: t('Date of Birth:', 'Fecha de nacimiento:'),
      download: t('Download', 'Descargar'),
      downloadAccessbilityLabel: t('Download Completed Assessments', 'Descargar evaluaciones completadas'),
      downloadCompleteSuccess: t('Download Successful', 'Descarga exitosa'),
      memberLabel: t('Member:', 'Miembro:'),
      pdfTitle: t('Completed_Assessments', 'Evaluaciones_completadas'),
      title: t('Completed Assessments', 'Evaluaciones completadas'),
      tryAgain: t('Something went wrong. Please try again later.', 'Algo salió mal. Vuelve a intentar más tarde.'),
    },
    digitalQuestionnaireQuestionContent: {
      requireAccessibilityLabel: t(
        '. This question is required to answer.',
        '. Esta pregunta es obligatoria para responder.',
      ),
      unansweredAccessibilityLabel: t(
        '. This question is currently unanswered.',
        '. Esta pregunta está actualmente sin respuesta.',
      ),
    },
    digitalQuestionnaireLastSaveBannerContent: {
      lastSave: t('Last Saved at', 'Guardado por última vez en'),
    },
    digitalQuestionnaireScrollButtonContent: {
      scrollDownFloatingButton: {
        accessibilityLabel: t('Scroll to bottom', 'Desplazarse hacia abajo'),
      },
      scrollUpFloatingButton: {
        accessibilityLabel: t('Scroll to top', 'Vuelve al comienzo'),
      },
    },
    estimatedTimeAndIncentivesContent: {
      accessibilityTexts: {
        complete: t('{percent}% Complete', '{percent}% Completo'),
        completed: t('{category} is Completed', 'la {category} está completa'),
        inProgress: t('{category} is {percent}% complete', 'la {category} está completa en {percent}%'),
        open: t(
          '{category} is {percent}% complete and takes {estimated time}',
          'la {category} está completa en {percent}% y toma tiempo {estimated time}',
        ),
      },
      defaultIncentive: {
        title: t('Incentive', 'Incentiva'),
        value: t('$0 Gift Card', '$0 Tarjeta de regalo'),
      },
      defaultTime: {
        title: t('How long it takes', 'Cuánto tiempo toma'),
        value: t('4 minutes', '4 minutos'),
      },
      edit: t('EDIT', 'EDITAR'),
    },
    hook: {
      scrollToUnansweredRequiredQuestionContent: {
        scrolling: t('We are starting where you left off.', 'Estamos comenzando donde lo dejaste.'),
      },
    },
    nurseHelpLineLinkContent: {
      needHelpLink: t('Need help? Talk to a nurse', '¿Necesitas ayuda? Habla con un enfermero/a'),
    },
    talkToNurseViewContent: {
      title: t('Talk to a nurse', 'Habla con un enfermero/a'),
    },
  };
});
