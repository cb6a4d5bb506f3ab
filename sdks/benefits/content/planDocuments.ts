/*
 * Supplies the plan document labels, each with a short description and a position for sorting.
 * Entries are built by docLink, keyed by plan and document type, and passed through codeMap.
 * Descriptions shared by several plans are translated once at the top of the function and reused.
 */
import type { Translate } from '@core/content';

import { codeMap } from './codeMap';

/**
 * Fixes the shape of an entry. Text and description are both strings, so the compiler will not
 * notice if a caller swaps them.
 */
const docLink = (sortOrder: number, text: string, description: string) => ({ description, sortOrder, text });

/**
 * Runs with a given t, so the shared descriptions below must stay inside the function; at module
 * level there would be no language to choose.
 */
export const planDocuments = (t: Translate) => {
  // Used by four entries: dental, life, medical and vision. Rewording it changes all of them.
  const certificate = t('The full terms of your coverage.', 'Los términos completos de su cobertura.');
  const summary = t(
    'A short guide to what is covered and what you pay.',
    'Una guía breve de lo que está cubierto y lo que usted paga.',
  );
  // Keys join the two types without a separator, so dental and sbc give dentalsbc. The entries
  // stand in alphabetical order; sortOrder carries the intended one, which puts dentalsbc (1)
  // ahead of dentaleoc (2). Positions restart for each plan type.
  return {
    planDocument: {
      /** By plan type followed by document type, in lower case. */
      docLinks: codeMap({
        dentaleoc: docLink(2, t('Dental Certificate of Coverage', 'Certificado de cobertura dental'), certificate),
        dentalsbc: docLink(1, t('Dental Summary of Benefits', 'Resumen de beneficios dentales'), summary),
        lifeoc: docLink(1, t('Life Insurance Certificate', 'Certificado del seguro de vida'), certificate),
        medicaleoc: docLink(2, t('Evidence of Coverage', 'Evidencia de cobertura'), certificate),
        medicalsbc: docLink(1, t('Summary of Benefits and Coverage', 'Resumen de beneficios y cobertura'), summary),
        pharmacyformulary: docLink(
          1,
          t('Drug List', 'Lista de medicamentos'),
          t('The medications your plan covers, by tier.', 'Los medicamentos que cubre su plan, por nivel.'),
        ),
        visioneoc: docLink(2, t('Vision Certificate of Coverage', 'Certificado de cobertura de la vista'), certificate),
        visionsbc: docLink(1, t('Vision Summary of Benefits', 'Resumen de beneficios de la vista'), summary),
      }),
      downloadError: t(
        'We couldn’t open this document. Please try again.',
        'No pudimos abrir este documento. Vuelva a intentarlo.',
      ),
      noDocuments: t('This coverage has no documents online yet.', 'Esta cobertura aún no tiene documentos en línea.'),
      planHeader: t('Plan Documents', 'Documentos del plan'),
    },
  };
};
