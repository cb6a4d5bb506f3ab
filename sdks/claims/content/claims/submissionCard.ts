import type { Translate } from '@core/content';

/** The landing's card that leads into claim submission. */
export const submissionCard = (t: Translate) => ({
  gotoMemberSubmittedClaimsCenter: t('Go to the claim submission center', 'Ir al centro de envío de reclamaciones'),
  headerTitle: t('Submit a Claim', 'Presentar una reclamación'),
  memberSubmittedClaimsInfo: t(
    'Did you pay for care yourself? Ask to be paid back, finish a draft or check on a claim you sent us.',
    '¿Pagó la atención de su bolsillo? Pida un reembolso, termine un borrador o consulte una reclamación que nos envió.',
  ),
  submitClaim: t('Submit a claim', 'Presentar una reclamación'),
  submitClaimInfo: t(
    'If you paid for care yourself, send us the itemized bill and we’ll review it.',
    'Si pagó la atención de su bolsillo, envíenos la factura detallada y la revisaremos.',
  ),
  subtitle: t(
    'Most providers send us their claims for you.',
    'La mayoría de los proveedores nos envían las reclamaciones por usted.',
  ),
  viewClaims: t('View submitted claims', 'Ver reclamaciones presentadas'),
});
