import type { Translate } from '@core/content';

export const submissionSteps = (t: Translate) => ({
  stepLabel: t('Step ${currentStep} of ${totalSteps}', 'Paso ${currentStep} de ${totalSteps}'),
});
