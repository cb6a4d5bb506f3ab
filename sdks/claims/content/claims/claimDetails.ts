/*
 * Holds the English and Spanish texts for a claim's details and for appealing a denied claim. The
 * two builders are independent: each calls the translate function it is given with both wordings,
 * English first, and returns a plain object of the results. The texts are fixed when the object is
 * built, so another language needs another call.
 */
import type { Translate } from '@core/content';

import { amounts } from './amounts';

/**
 * The shared amount labels are spread first, so a key added below with the same name as an amount
 * would replace its label; none does now. claimTrackingIDAccessibilityLabel is the spoken
 * counterpart of claimTrackingID, so the two should change together. pendingMessage matches
 * getAmountToPay, which gives undefined for a pending claim even if the back end sent an amount:
 * the member reads that the amount will come later instead of seeing a figure.
 */
export const claimDetails = (t: Translate) => ({
  ...amounts(t),
  aboutThisClaim: t('About This Claim', 'Acerca de esta reclamación'),
  billedBy: t('Billed by', 'Facturado por'),
  caConfidentialMessage: t(
    'California law keeps some care confidential, so only the patient can see all of this claim.',
    'La ley de California protege la privacidad de cierta atención, por lo que solo el paciente puede ver esta reclamación completa.',
  ),
  caConfidentialMessageAssistance: t('Need help with this claim?', '¿Necesita ayuda con esta reclamación?'),
  claimCostBreakDown: t('Cost Breakdown', 'Desglose de costos'),
  claimNumber: t('Claim number', 'Número de reclamación'),
  claimProcessed: t('Processed', 'Procesada'),
  claimTotal: t('Claim total', 'Total de la reclamación'),
  claimTrackingID: t('Tracking ID', 'ID de seguimiento'),
  claimTrackingIDAccessibilityLabel: t('Tracking I.D.', 'Identificador de seguimiento'),
  contactUs: t('Contact us', 'Contáctenos'),
  daysSupply: t('Days’ supply', 'Días de suministro'),
  documents: t('Documents', 'Documentos'),
  downloadSuccess: t('Download complete', 'Descarga completa'),
  drugName: t('Drug', 'Medicamento'),
  eob: t('Explanation of benefits', 'Explicación de beneficios'),
  eobEmailed: t(
    'We’ll email your explanation of benefits as soon as it’s ready.',
    'Le enviaremos su explicación de beneficios por correo electrónico en cuanto esté lista.',
  ),
  howToAppeal: t('How to appeal this decision', 'Cómo apelar esta decisión'),
  inNetwork: t('In network', 'Dentro de la red'),
  lastPricePaid: t('Last price paid', 'Último precio pagado'),
  learnMoreAboutText: t('Learn more about this law', 'Más información sobre esta ley'),
  monthlyEob: t('Monthly statement', 'Resumen mensual'),
  monthlyEobError: t(
    'We couldn’t open your monthly statement. Please try again.',
    'No pudimos abrir su resumen mensual. Inténtelo de nuevo.',
  ),
  network: t('Network', 'Red'),
  outNetwork: t('Out of network', 'Fuera de la red'),
  patient: t('Patient', 'Paciente'),
  pendingMessage: t(
    'We’re still reviewing this claim. What you pay will show here once we’re done.',
    'Seguimos revisando esta reclamación. Lo que usted paga aparecerá aquí cuando terminemos.',
  ),
  prescriptionNumber: t('Prescription number', 'Número de receta'),
  procedureCode: t('Service code', 'Código del servicio'),
  provider: t('Provider', 'Proveedor'),
  quantity: t('Quantity', 'Cantidad'),
  reasonsYourClaimWasDenied: t('Reasons your claim was denied', 'Motivos por los que se denegó su reclamación'),
  receivedDate: t('Received', 'Recibida'),
  reimbursementReceipt: t('Reimbursement receipt', 'Recibo de reembolso'),
  serviceDate: t('Date of service', 'Fecha del servicio'),
  title: t('Claim Details', 'Detalles de la reclamación'),
  viewPrice: t('View price', 'Ver precio'),
  viewPriceError: t(
    'We couldn’t get the price. Please try again.',
    'No pudimos obtener el precio. Inténtelo de nuevo.',
  ),
  whatYouPay: t('What you pay', 'Lo que usted paga'),
});

/**
 * The marker ${contactUsLink} stands in ordinary quotes, so JavaScript leaves it as literal text
 * and it still has to be filled in before display. Turning the quotes into backticks would break
 * it, and its name must stay the same in both languages. With contactUsLinkDescription in its
 * place the sentence reads "To start an appeal or ask a question, contact us.", which is why that
 * text is in lower case and has no period. The bullets are separate entries, so each can be laid
 * out by itself, and their order in the array is the order of reading.
 */
export const claimDeniedAppeal = (t: Translate) => ({
  claimDeniedQuestions: t(
    'To start an appeal or ask a question, ${contactUsLink}.',
    'Para iniciar una apelación o hacer una pregunta, ${contactUsLink}.',
  ),
  claimDeniedReason: t(
    'If you disagree with our decision, you have the right to ask us to look at your claim again.',
    'Si no está de acuerdo con nuestra decisión, tiene derecho a pedirnos que volvamos a revisar su reclamación.',
  ),
  claimDeniedReasonBullets: [
    t(
      'Appeal by the deadline in your denial letter or explanation of benefits.',
      'Apele dentro del plazo que indica su carta de denegación o su explicación de beneficios.',
    ),
    t(
      'Give us the claim number, and any records or notes from your provider.',
      'Indíquenos el número de reclamación y envíe los registros o las notas de su proveedor.',
    ),
    t(
      'Someone who had no part in the first decision reviews your claim.',
      'Una persona que no participó en la primera decisión revisa su reclamación.',
    ),
    t(
      'We send you our answer in writing. Appealing costs you nothing.',
      'Le enviamos nuestra respuesta por escrito. Apelar no tiene costo.',
    ),
  ],
  contactUsLinkDescription: t('contact us', 'contáctenos'),
  title: t('Appeal a Claim', 'Apelar una reclamación'),
  whatToExpect: t('What to expect', 'Qué puede esperar'),
});
