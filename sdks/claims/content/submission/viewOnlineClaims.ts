/*
 * Supplies the wording for the list of claims a member has submitted online, including its tabs,
 * PDF download and error messages. Most entries are plain strings, but the two history
 * descriptions and the submission message are arrays of content blocks, because they are built
 * with bodySmall and can carry a link. Code that shows them has to treat the two kinds
 * differently.
 */
import { appLink, bodySmall, type Translate } from '@core/content';
import { AppUrl } from '@core/models';

export const viewOnlineClaims = (t: Translate) => {
  // Built once and used in both history descriptions. Its text is in lower case because it lands
  // inside a sentence: “you’ll find it among your claims.”
  const link = appLink(t('your claims', 'sus reclamaciones'), AppUrl.CLAIMS_LANDING);
  // Some labels, such as patient, dateOfService and submittedOn, end in a space so that a value
  // can follow directly; trimming them would join the two. Others hold placeholders instead, and
  // downloadPdfLabel needs both firstName and date. The ${phoneNumber} in statusText has the same
  // name as the phoneNumber entry, which is not translated. The 90 days appear in
  // claimsHistoryDescription and in noRecentSubmissions, so change them together. The 30 days in
  // grendalClaimSubmissionMessage are also stated in outcomeTexts. That message passes no link
  // because its sentence has no placeholder.
  return {
    alert: t('Important', 'Importante'),
    appSettings: t(
      'To download documents, go to Settings and allow our app to use storage.',
      'Para descargar documentos, ve a Configuración y habilita el permiso de almacenamiento para nuestra aplicación',
    ),
    claimLink: t('View claim ', 'Ver la reclamación '),
    claimNote: t('Notes', 'Notas'),
    claims: t('Claims', 'Reclamaciones'),
    claimsHistoryDescription: [
      bodySmall(
        t(
          'These are the claims you submitted online in the last 90 days. Once one is processed, you’ll find it among ${link}.',
          'Estas son las reclamaciones que presentó en línea en los últimos 90 días. Cuando se procese una, la encontrará entre ${link}.',
        ),
        { link },
      ),
    ],
    claimType: t('Type: ${claimTypeContent}', 'Tipo: ${claimTypeContent}'),
    dateOfService: t('Date of service: ', 'fecha de servicio: '),
    description: t(
      'If a member of your plan hasn’t given you permission to see their health information, you won’t be able to select the claim to see more.',
      'Si un miembro de tu plan no te ha dado permiso para ver su información de salud, no podrás seleccionar la reclamación para ver más información.',
    ),
    documentAvailability: t(
      'The document will be available within 24 hours.',
      'El documento estará disponible en 24 horas.',
    ),
    downloadCompleteNotification: t('Download Complete', 'Descarga Completa'),
    downloadPdf: t('Download submission PDF', 'Descargar PDF de envío'),
    downloadPdfLabel: t('Download PDF for ${firstName} on ${date}', 'Descargar PDF para ${firstName} sobre ${date}'),
    getClaimPdfServerError: t(
      'We can’t get your submitted documents right now. Please try again later.',
      'No se pueden obtener tus documentos enviados en este momento. Vuelve a intentar más tarde.',
    ),
    getClaimsServerError: t(
      'We can’t get your claims right now. Please try again later.',
      'No se pueden recibir tus reclamaciones en este momento. Intenta más tarde',
    ),
    grendalClaimHistoryDescription: [
      bodySmall(
        t(
          'We’ve opened a claim for this submission. You can follow it among ${link}.',
          'Abrimos una reclamación para este envío. Puede seguirla entre ${link}.',
        ),
        { link },
      ),
    ],
    grendalClaimSubmissionMessage: [
      bodySmall(
        t(
          'We’ve received this submission. Most are processed within 30 days.',
          'Recibimos este envío. La mayoría se procesa en un plazo de 30 días.',
        ),
      ),
    ],
    healthScreeningBenefit: t('Health Screening Benefit', 'Beneficio de evaluación de salud'),
    medicalClaim: t('Medical Claim', 'Reclamo médico'),
    medicalTab: t('Medical', 'Médicas'),
    memberSubmittedClaimsNotAvailable: t('Not available', 'No disponible'),
    noRecentSubmissions: t(
      'You haven’t submitted any claims online in the last 90 days.',
      'No ha presentado ningún reclamo en línea en los últimos 90 días.',
    ),
    patient: t('Patient: ', 'Paciente: '),
    phoneNumber: '800-555-0172',
    received: t('Received', 'Recibida'),
    retry: t('Try again', 'Intentar de nuevo'),
    somethingWentWrong: t('Something went wrong!', '¡Algo salió mal!'),
    specialtyDrugClaim: t('Specialty Drug Claim', 'Reclamación de medicamento especializado'),
    statusText: t(
      'For the status of your supplemental benefit claims, call ${phoneNumber}.',
      'Para obtener los estados de sus reclamaciones de beneficios suplementarios, llame al ${phoneNumber}.',
    ),
    submissionId: t('Submission ID', 'ID de envío'),
    submitClaimButton: t('Submit an Out-of-Network Claim', 'Enviar una reclamación fuera de la red'),
    submittedOn: t('Claim submitted on ', 'Reclamación enviada el '),
    supplementalBenefitClaim: t('Supplemental Benefit Claim', 'Reclamación de beneficios suplementarios'),
    supplementalTab: t('Supplemental', 'Suplementarias'),
    title: t('Submitted Claims', 'Reclamaciones y estados enviados por miembros'),
  };
};
