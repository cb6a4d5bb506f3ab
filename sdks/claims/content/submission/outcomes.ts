/*
 * Supplies the wording for what a member sees once a claim has been sent, or can’t be: success,
 * failure, a possible duplicate, an unreadable document, a date outside coverage, a claim handled
 * elsewhere and a result that isn’t known. Sentences and button texts needed by more than one
 * outcome are built once at the top and then placed under each screen’s key. Claim names come from
 * submissionSteps, so they read the same here as in the steps before. Which outcome applies is not
 * decided here; the object holds them all side by side.
 */
import { cannotTell, cannotTellYet, type Translate } from '@core/content';
import { outsideUrl, ownUrl } from '@platform/settings';

import { submissionSteps } from './submissionSteps';

/**
 * The texts are resolved in the language of t when this runs, so a change of language needs a new
 * call. The address in redirectUrl is worked out in the same call.
 */
export const outcomeTexts = (t: Translate) => {
  // Only the two claim names are taken from the steps. They serve as titles and as the covid and
  // medical entries below, so renaming a claim in submissionSteps renames it on these screens as
  // well.
  const { medicalClaim, testKitClaim } = submissionSteps(t);
  // Shared by the international and the pharmacy benefit screens, under the keys backButton and
  // backToClaims.
  const backToClaims = t('Back to claims', 'Volver a reclamaciones');
  // Used only by onlineClaimsSubmittedConfirmation. The other entries called done have wording of
  // their own, “One last check” and “Not submitted”, so they can’t be replaced by this one.
  const done = t('Done', 'Listo');
  // Shown as the message of both success screens, so the 30 days are stated once in this function.
  // The section name “Submitted Claims” is repeated in onlineClaimGone and in the cannotTell and
  // cannotTellYet calls; if that section is renamed, change them together, in both languages.
  const received = t(
    'Most claims are processed within 30 days. We’ll let you know if we need anything else. See the status of yours under “Submitted Claims”.',
    'La mayoría de las reclamaciones se procesa en un plazo de 30 días. Le avisaremos si necesitamos algo más. Vea el estado de la suya en “Reclamaciones presentadas”.',
  );
  const success = t('Your claim was submitted', 'Su reclamación fue presentada');
  // Worded as a question because it heads the screens for an unknown result, where saying either
  // “submitted” or “failed” could be untrue. Both unsettled screens share it, but their bodies
  // differ: one comes from cannotTellYet and the other from cannotTell.
  const unsettled = t('Was your claim submitted?', '¿Se presentó su reclamación?');
  // Spread whole into the date failure and submitted screens, so a button added here appears in
  // both objects. Neither screen repeats one of these keys after the spread, which would override
  // it. onlineClaimGone and onlineClaimsSubmissionConfirmation pick single buttons and give them
  // other key names.
  const nextSteps = {
    otherInsuranceButton: t('Review my other insurance', 'Revisar mi otro seguro'),
    submitAnotherClaimButton: t('Submit another claim', 'Presentar otra reclamación'),
    viewSubmittedClaimButton: t('View submitted claims', 'Ver reclamaciones presentadas'),
  };

  // Under onlineClaimServiceDateFailure, covid and medical have the same three keys, so a screen
  // can pick one by claim type and read it the same way; keep them alike. The duplicate texts
  // leave placeholders to be filled: with ${submittedDate} as May 3, description ends “one you
  // submitted on May 3.” chatWithUsLink carries its own full stop, since it closes the chatNote
  // sentence. The international entry holds two routes, description with redirect for the website
  // and nonKvrsDescription for a form sent by mail, so show the texts of one route together.
  return {
    claimsChatWithUs: {
      chatNote: t('Have questions? ${chatWithUsLink}', '¿Tiene preguntas? ${chatWithUsLink}'),
      chatWithUsLink: t('Chat with us.', 'Chatee con nosotros.'),
    },
    onlineClaimDuplicateSubmission: {
      apiError: {
        body: t('Please try again.', 'Inténtelo de nuevo.'),
        title: t('We couldn’t submit your claim', 'No pudimos presentar su reclamación'),
      },
      cancel: t('Don’t submit it', 'No presentarla'),
      claimId: t('Its claim number is ${claimId}.', 'Su número de reclamación es ${claimId}.'),
      covid: testKitClaim,
      description: t(
        'It matches one you submitted on ${submittedDate}.',
        'Coincide con una que presentó el ${submittedDate}.',
      ),
      done: t('One last check', 'Una última revisión'),
      duplicateClaimInfo: t(
        'That submission, ${submissionId}, is for care on ${dateOfService}.',
        'Ese envío, ${submissionId}, corresponde a la atención del ${dateOfService}.',
      ),
      info: t('We may already have this claim', 'Puede que ya tengamos esta reclamación'),
      medical: medicalClaim,
      submit: t('Submit anyway', 'Presentarla de todos modos'),
      submitClaimInfo: t(
        'If this is a different claim, you can still submit it.',
        'Si se trata de otra reclamación, puede presentarla.',
      ),
    },
    onlineClaimProcessingFailure: {
      cancelButton: t('Cancel', 'Cancelar'),
      infoDescription: t(
        'Make sure that every page is sharp, well lit and whole, then send it again.',
        'Compruebe que cada página se vea nítida, bien iluminada y completa, y vuelva a enviarlo.',
      ),
      infoTitle: t('We couldn’t read your document', 'No pudimos leer su documento'),
      resubmitButton: t('Send it again', 'Volver a enviarlo'),
      title: t('Your claim', 'Su reclamación'),
    },
    onlineClaimServiceDateFailure: {
      ...nextSteps,
      coverageNote: t(
        'This plan didn’t cover the patient on that date, but the other insurance may have.',
        'Este plan no cubría al paciente en esa fecha, pero quizá el otro seguro sí.',
      ),
      covid: {
        coverage: t(
          'We can pay only for kits bought while you were covered.',
          'Solo podemos pagar los kits comprados mientras tenía cobertura.',
        ),
        serviceDateInfo: t(
          'The purchase date is outside your coverage',
          'La fecha de compra está fuera de su cobertura',
        ),
        title: testKitClaim,
      },
      done: t('Not submitted', 'No presentada'),
      medical: {
        coverage: t(
          'We can pay only for care that was given while the patient was covered by this plan.',
          'Solo podemos pagar la atención recibida mientras el paciente tenía la cobertura de este plan.',
        ),
        serviceDateInfo: t(
          'The date of service is outside your coverage',
          'La fecha del servicio está fuera de su cobertura',
        ),
        title: medicalClaim,
      },
    },
    onlineClaimsInternationalClaim: {
      backButton: backToClaims,
      description: t(
        'Claims for care outside the U.S. are handled on our global care website. Have your bill and proof of payment ready.',
        'Las reclamaciones por atención fuera de EE. UU. se tramitan en nuestro sitio de atención global. Tenga a mano la factura y el comprobante de pago.',
      ),
      downloadForm: t('Download the claim form', 'Descargar el formulario'),
      nonKvrsDescription: t(
        'For care outside the U.S., fill in the medical claim form and mail it with your bill to the address on the form.',
        'Para la atención fuera de EE. UU., llene el formulario de reclamación médica y envíelo con su factura a la dirección que allí se indica.',
      ),
      redirect: t('Go to the website', 'Ir al sitio web'),
      redirectUrl: outsideUrl(ownUrl('/global-care/claims')),
      requirements: t('See what to send', 'Ver qué debe enviar'),
      title: t('Care abroad is claimed separately', 'La atención en el extranjero se reclama aparte'),
    },
    onlineClaimsPharmacyBenefitsManagerRedirect: {
      backToClaims,
      headerTitle: testKitClaim,
      homeTestReceiptHeader: t('There is no claim to submit', 'No hay ninguna reclamación que presentar'),
      homeTestReceiptSubTitle: t(
        'Your pharmacy benefit has already paid its share of this kit.',
        'Su beneficio de farmacia ya pagó su parte de este kit.',
      ),
      pharmacyBenefit: t(
        'If you think you paid too much, call the pharmacy number on your ID card.',
        'Si cree que pagó de más, llame al número de farmacia de su tarjeta de identificación.',
      ),
      previousButtonTitle: t('Change my answer', 'Cambiar mi respuesta'),
    },
    onlineClaimGone: {
      body: t(
        'It may have been sent or deleted on another phone. Look under “Submitted Claims”, where you can also begin a new one.',
        'Puede que se haya enviado o eliminado en otro teléfono. Revise “Reclamaciones presentadas”, donde también puede comenzar otra.',
      ),
      button: nextSteps.viewSubmittedClaimButton,
      title: t('This claim is no longer saved', 'Esta reclamación ya no está guardada'),
    },
    onlineClaimUnsettled: {
      body: cannotTellYet(t, 'Submitted Claims', 'Reclamaciones presentadas'),
      title: unsettled,
    },
    onlineClaimsSubmissionConfirmation: {
      contactUs: t('Contact us', 'Contáctenos'),
      errorOutofServiceMessage: t(
        'The date of service is outside your coverage.',
        'La fecha del servicio está fuera de su cobertura.',
      ),
      failure: {
        headerTitle: t('We couldn’t submit your claim', 'No pudimos presentar su reclamación'),
        message: t(
          'Go back to check your answers and try again, or contact us and we’ll help.',
          'Vuelva atrás para revisar sus respuestas e intentarlo de nuevo, o contáctenos y le ayudaremos.',
        ),
      },
      formHeaderTitle: t('Your claim', 'Su reclamación'),
      gotoMessageCenter: t('Go to messages', 'Ir a mensajes'),
      submitAgain: t(
        'Please submit it again, or contact us and we’ll help.',
        'Vuelva a presentarla o contáctenos y le ayudaremos.',
      ),
      submitAnotherClaim: nextSteps.submitAnotherClaimButton,
      success: { headerTitle: success, message: received },
      unsettled: {
        headerTitle: unsettled,
        message: cannotTell(t, 'Submitted Claims', 'Reclamaciones presentadas'),
      },
      viewOnlineClaims: nextSteps.viewSubmittedClaimButton,
    },
    onlineClaimsSubmittedConfirmation: {
      ...nextSteps,
      coverageNote: t(
        'To avoid delays, check that we have the details of your other insurance.',
        'Para evitar demoras, compruebe que tengamos los datos de su otro seguro.',
      ),
      covidClaim: testKitClaim,
      done,
      info: received,
      medicalClaim,
      success,
    },
  };
};
