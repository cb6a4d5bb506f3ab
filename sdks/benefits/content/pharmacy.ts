import type { Translate } from '@core/content';
import { outsideUrl } from '@platform/settings';

export const pharmacy = (t: Translate) => ({
  pharmacyPlanSummary: {
    formularyLink: {
      fallbackLink: outsideUrl('https://www.drug-list.example/formulary'),
      linkAction: t('Search the drug list', 'Buscar en la lista de medicamentos'),
      linkDescription: t(
        'See whether your plan covers a medication, and which tier it is in.',
        'Consulta si tu plan cubre un medicamento y en qué nivel está.',
      ),
      linkText: t('Drug Formulary', 'Formulario de medicamentos'),
      medicareLinkDescription: t(
        'The list of covered medications is in your plan documents.',
        'La lista de medicamentos cubiertos está en los documentos de tu plan.',
      ),
    },
  },
});
