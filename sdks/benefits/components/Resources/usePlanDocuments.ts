/*
 * Supplies the plan documents by topic together with the state of their download and the handler
 * that opens one.
 */
import { useAsyncResource } from '@core/sdk';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { CoverageParams, PlanDocument } from '../../contract';
import { usePlanDocumentDownload } from '../../hooks/usePlanDocumentDownload';

export function usePlanDocuments({ coverageCode, coverageKey }: CoverageParams) {
  const { benefitsService, content, getIconNode, styles } = useBenefitsContextOnly();
  // The service method is handed over with its arguments in order, key before code. The documents
  // are read further down, during render, so the component using this hook needs a boundary around
  // it.
  const [readDocuments] = useAsyncResource(benefitsService.getPlanDocumentsInfo, coverageKey, coverageCode);
  const { openDocument, ...download } = usePlanDocumentDownload(
    coverageKey,
    content.benefitEmployerResources.downloadSuccessMessage,
  );

  return {
    ...download,
    content: content.planDocument,
    getIconNode,
    // openDocument takes the name first, and the same name is what the card compares with
    // downloadingName to find the loading link.
    onDocumentPress: ({ documentKey, documentType, linkName }: PlanDocument) =>
      openDocument(linkName, documentKey, documentType),
    parts: styles.parts,
    topics: readDocuments().topics.filter(({ documents }) => documents.length > 0),
  };
}
