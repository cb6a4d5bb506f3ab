/*
 * Gives the texts for choosing whom and under which plan to search: the member and plan pickers,
 * the notice for a person outside the plan, and the words from which a coverage label is put
 * together.
 */
import type { Translate } from '@core/content';
import { CoverageType } from '@core/models';

/**
 * The coverageType words are fragments for the placeholder in coverageLabel, which explains their
 * form. Dental gives "Dental Coverage" and "Cobertura dental"; pharmacy gives "Pharmacy Coverage"
 * and "Cobertura de farmacia". The Spanish words are therefore lower case and carry their own
 * preposition, and would read wrongly if capitalized or shortened.
 */
export const people = (t: Translate) => ({
  changeMemberDrawer: {
    changePlan: t('Change Plan', 'Cambiar de plan'),
    instructions: t('Whom are you looking for care for?', '¿Para quién busca atención?'),
    notCovered: t('Not covered by the selected plan', 'No tiene cobertura del plan seleccionado'),
    subscriber: t('Subscriber', 'Titular'),
    title: t('Select a Family Member', 'Seleccione un familiar'),
  },
  contractDetails: {
    effectiveDate: t('Starts ${effectiveDate}', 'Comienza el ${effectiveDate}'),
    planLabelPrefix: t('Includes:', 'Incluye:'),
  },
  memberNotInPlanDrawer: {
    changePlan: t('Change Plan', 'Cambiar de plan'),
    close: t('Close', 'Cerrar'),
    description: t(
      'The plan that you search in doesn’t cover this person. Choose one of their plans to find care for them.',
      'El plan en el que busca no cubre a esta persona. Elija uno de sus planes para buscarle atención.',
    ),
    title: t('Not on This Plan', 'No está en este plan'),
  },
  planSelection: {
    cancelButton: t('Cancel', 'Cancelar'),
    selectPlanButton: t('Select Plan', 'Seleccionar plan'),
    title: t('Select a Plan', 'Seleccione un plan'),
    yourPlan: t('Your Plan', 'Su plan'),
  },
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
