/*
 * Texts for the claims landing page and for the drawer that lists claim letters, each given in
 * English and Spanish. Some hold markers in ordinary quotes, which stay literal until the caller
 * puts values in their place.
 */
import type { Translate } from '@core/content';

/**
 * claimCount has a plural noun, so a single claim takes oneClaim instead: 3 gives "3 claims", and
 * 1 has its own text. summaryTitle and typeOfClaim use the same four keys, so a new kind of claim
 * needs an entry in both.
 */
export const claimsLandingPage = (t: Translate) => ({
  claimCount: t('${count} claims', '${count} reclamaciones'),
  claims: t('Claims', 'Reclamaciones'),
  eobCenter: t('Explanation of Benefits Center', 'Centro de explicaciones de beneficios'),
  eobCenterDescription: t(
    'Statements that show how we paid your claims',
    'Resúmenes de cómo pagamos sus reclamaciones',
  ),
  latestClaims: t('Latest Claims', 'Las más recientes'),
  lastTwoYears: t('From the last 24 months', 'De los últimos 24 meses'),
  noClaimsMessageText: t(
    'A claim can take up to 30 days to reach us. If your provider is outside the network, you may have to send it yourself.',
    'Una reclamación puede tardar hasta 30 días en llegarnos. Si su proveedor está fuera de la red, es posible que usted tenga que enviarla.',
  ),
  noClaimsTitle: t('You have no claims yet', 'Aún no tiene reclamaciones'),
  oneClaim: t('1 claim', '1 reclamación'),
  summaryTitle: {
    dental: t('Dental Claims', 'Reclamaciones dentales'),
    medical: t('Medical Claims', 'Reclamaciones médicas'),
    pharmacy: t('Pharmacy Claims', 'Reclamaciones de farmacia'),
    vision: t('Vision Claims', 'Reclamaciones de la vista'),
  },
  typeOfClaim: {
    dental: t('Dental', 'Dental'),
    medical: t('Medical', 'Médico'),
    pharmacy: t('Pharmacy', 'Farmacia'),
    vision: t('Vision', 'Visión'),
  },
  viewPlans: t('View your plans', 'Ver sus planes'),
  viewPlansDescription: t('See what your benefits cover', 'Vea lo que cubren sus beneficios'),
  yourClaims: t('All Claims', 'Todas las reclamaciones'),
});

/**
 * Both markers in the claim text must be kept in each language: with 123 and 03/05/2026 it reads
 * "Claim 123 · 03/05/2026".
 */
export const claimsNotificationsDrawer = (t: Translate) => ({
  claim: t('Claim ${claimId} · ${date}', 'Reclamación ${claimId} · ${date}'),
  description: t(
    'Letters we sent you about your medical claims',
    'Cartas que le enviamos sobre sus reclamaciones médicas',
  ),
  downloadError: t(
    'We couldn’t open this letter. Please try again.',
    'No pudimos abrir esta carta. Inténtelo de nuevo.',
  ),
  title: t('Claim Letters', 'Cartas de reclamaciones'),
  viewAll: t('View claim letters', 'Ver las cartas de reclamaciones'),
  viewLetter: t('View letter', 'Ver carta'),
});
