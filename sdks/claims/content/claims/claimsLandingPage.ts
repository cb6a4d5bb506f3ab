import type { Translate } from '@core/content';

export const claimsLandingPage = (t: Translate) => ({
  claimCount: t('${count} claims', '${count} reclamos'),
  claims: t('Claims', 'Reclamos'),
  eobCenter: t('Explanation of Benefits Center', 'Centro de explicaciones de beneficios'),
  eobCenterDescription: t('Statements that show how we paid your claims', 'Resúmenes de cómo pagamos sus reclamos'),
  lastTwoYears: t('From the last 24 months', 'De los últimos 24 meses'),
  noClaimsMessageText: t(
    'A claim can take up to 30 days to reach us. If your provider is outside the network, you may have to send it yourself.',
    'Un reclamo puede tardar hasta 30 días en llegarnos. Si su proveedor está fuera de la red, es posible que usted tenga que enviarlo.',
  ),
  noClaimsTitle: t('You have no claims yet', 'Aún no tiene reclamos'),
  oneClaim: t('1 claim', '1 reclamo'),
  summaryTitle: {
    dental: t('Dental Claims', 'Reclamos dentales'),
    medical: t('Medical Claims', 'Reclamos médicos'),
    pharmacy: t('Pharmacy Claims', 'Reclamos de farmacia'),
    vision: t('Vision Claims', 'Reclamos de la vista'),
  },
  typeOfClaim: {
    dental: t('Dental', 'Dental'),
    medical: t('Medical', 'Médico'),
    pharmacy: t('Pharmacy', 'Farmacia'),
    vision: t('Vision', 'Visión'),
  },
  viewPlans: t('View your plans', 'Ver sus planes'),
  viewPlansDescription: t('See what your benefits cover', 'Vea lo que cubren sus beneficios'),
  yourClaims: t('Your Claims', 'Sus reclamos'),
});

export const claimsNotificationsDrawer = (t: Translate) => ({
  claim: t('Claim ${claimId} · ${date}', 'Reclamo ${claimId} · ${date}'),
  description: t('Letters we sent you about your medical claims', 'Cartas que le enviamos sobre sus reclamos médicos'),
  downloadError: t(
    'We couldn’t open this letter. Please try again.',
    'No pudimos abrir esta carta. Inténtelo de nuevo.',
  ),
  title: t('Claim Letters', 'Cartas de reclamos'),
  viewAll: t('View claim letters', 'Ver las cartas de reclamos'),
  viewLetter: t('View letter', 'Ver carta'),
});
