import type { Translate } from '@core/content';
import { CoverageType } from '@core/models';

export const people = (t: Translate) => ({
  useGetCoverageLabel: {
    and: t('and', 'y'),
    changePlan: t('Change plan', 'Cambiar de plan'),
    coverageLabel: t('${coverageType} Coverage', 'Cobertura ${coverageType}'),
    coverageType: {
      [CoverageType.DENTAL]: t('Dental', 'dental'),
      [CoverageType.MEDICAL]: t('Medical', 'médica'),
      [CoverageType.PHARMACY]: t('Pharmacy', 'de farmacia'),
      [CoverageType.VISION]: t('Vision', 'de la vista'),
    },
    /** Before the "and" of three or more. */
    serialComma: t(',', ''),
  },
});
