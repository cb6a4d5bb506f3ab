import type { Translate } from '@core/content';

/** The list of claims, and the ways between the areas. */
export const claims = (t: Translate) => ({
  claimsLandingMobile: {
    allClaims: t('All claims', 'Todas las reclamaciones'),
    claimTypes: {
      chiropractic: t('Chiropractic claims', 'Reclamaciones quiroprácticas'),
      dental: t('Dental claims', 'Reclamaciones dentales'),
      medical: t('Medical claims', 'Reclamaciones médicas'),
      pharmacy: t('Pharmacy claims', 'Reclamaciones de farmacia'),
      vision: t('Vision claims', 'Reclamaciones de la vista'),
    },
    contactUs: t('Contact us', 'Contáctenos'),
    eob: t('Explanations of benefits', 'Explicaciones de beneficios'),
    eobCenter: t('Explanation of benefits center', 'Centro de explicaciones de beneficios'),
    eobText: t(
      'What was billed, what your plan paid and what is left for you.',
      'Lo que se facturó, lo que pagó su plan y lo que queda para usted.',
    ),
    forms: t('Claim forms', 'Formularios de reclamación'),
    loadError: t('We couldn’t load your claims.', 'No pudimos cargar sus reclamaciones.'),
    noClaimsMessage: t(
      'Claims appear here once your provider has sent them to us, which can take a few weeks after your visit.',
      'Las reclamaciones aparecen aquí cuando su proveedor nos las envía, lo que puede tardar unas semanas después de su consulta.',
    ),
    noClaimsTitle: t('You have no claims yet', 'Todavía no tiene reclamaciones'),
    notSeeingYourClaims: t('Not seeing your claims?', '¿No ve sus reclamaciones?'),
    resources: t('Resources', 'Recursos'),
    submission: t('Submissions', 'Envíos'),
    submitClaim: t('Submit a claim', 'Enviar una reclamación'),
    submittedClaims: t('Claims you submitted', 'Reclamaciones que envió'),
    yourClaims: t('Your claims', 'Sus reclamaciones'),
    yourClaimsText: t(
      'What each visit or prescription cost, and who pays for it.',
      'Lo que costó cada consulta o receta, y quién lo paga.',
    ),
  },
  claimsLayout: { sideNavigation: t('Claims', 'Reclamaciones') },
  claimsSideNavigation: {
    claims: t('Claims', 'Reclamaciones'),
    claimsSubmissionCenter: t('Claims submission center', 'Centro de envío de reclamaciones'),
    explanationOfBenefitsCenter: t('Explanation of benefits center', 'Centro de explicaciones de beneficios'),
    financialSummary: t('Financial summary', 'Resumen financiero'),
    resources: t('Resources', 'Recursos'),
  },
  listItem: {},
  navigator: {
    BillingTerms: t('Billing terms', 'Términos de facturación'),
    ClaimQuestionnaire: t('Submit a claim', 'Enviar una reclamación'),
    ClaimsEobCenter: t('Explanations of benefits', 'Explicaciones de beneficios'),
    ClaimsEobPharmacySummary: t('Explanations of benefits', 'Explicaciones de beneficios'),
    ClaimsEobSummary: t('Explanations of benefits', 'Explicaciones de beneficios'),
    ClaimsLanding: t('Claims', 'Reclamaciones'),
    ClaimsSummary: t('Your claims', 'Sus reclamaciones'),
    ClaimSubmission: t('Submit a claim', 'Enviar una reclamación'),
    ClaimSubmissionConfirmation: t('Claim submitted', 'Reclamación enviada'),
    ClaimSubmissionFormTypeSelection: t('Submit a claim', 'Enviar una reclamación'),
    FinancialSummary: t('Financial summary', 'Resumen financiero'),
  },
});
