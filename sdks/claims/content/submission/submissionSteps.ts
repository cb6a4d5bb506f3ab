/*
 * Supplies the wording that frames the submission steps: headers, the question about where care or
 * a test kit was obtained, and the claim names that outcomeTexts reuses.
 */
import type { Translate } from '@core/content';

/**
 * stepLabel needs both of its values filled in: with currentStep 2 and totalSteps 5 it reads “Step
 * 2 of 5”.
 */
export const submissionSteps = (t: Translate) => ({
  domesticClaimHeaderTitle: t('Claim for Care in the U.S.', 'Reclamación en EE. UU.'),
  flowSelection: {
    medical: {
      title: t('Where did you get care?', '¿Dónde recibió la atención?'),
      domestic: t('In the United States', 'En los Estados Unidos'),
      international: t('In another country', 'En otro país'),
    },
    testKit: { title: t('Where did you buy the test kit?', '¿Dónde compró el kit de prueba?') },
  },
  internationalClaimHeaderTitle: t('Claim for Care Abroad', 'Reclamación internacional'),
  medicalClaim: t('Medical claim', 'Reclamación médica'),
  stepLabel: t('Step ${currentStep} of ${totalSteps}', 'Paso ${currentStep} de ${totalSteps}'),
  testKitClaim: t('Test kit claim', 'Reclamación de kit de prueba'),
});
