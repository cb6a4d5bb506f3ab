/*
 * Prepares plan documents for display and turns downloaded files into base64 text. For plan
 * documents, the plan type is first brought to the form used in the content's keys, then link
 * texts and sort order are looked up under it, and only then is each topic sorted. Annual notices
 * need renaming only.
 */
import { readBlobAsBase64 } from '@core/files';
import { Benefits } from '@core/models';
import { findList } from '@core/service';

import { getValueFromContent } from '../../utils/costShares/lookups';
import type { AnnualNoticeDocument, PlanDocument, PlanDocuments } from '../types';
import type { AnnualNoticeResponse } from '../wire';
import { BenefitsAdapter } from './BenefitsAdapter';

const { CoverageTypeCode, DownloadIdType, PlanType } = Benefits;

const lifeCodes = [
  CoverageTypeCode.LIFE,
  CoverageTypeCode.SUPPLEMENT,
  CoverageTypeCode.ACCIDENTAL_DEATH_AND_DISMEMBERMENT,
  CoverageTypeCode.SUPPLEMENTAL_ACCIDENTAL_DEATH_AND_DISMEMBERMENT,
];

/** Life plans go by many names, such as "Basic Life"; their documents are all filed under the coverage's code. */
function planTypeForLifeDocs(coverageCode: string, planType = ''): string {
  // A plan type that contains a life code, in whatever case, becomes the coverage code exactly as
  // passed in. Other types come back in lower case, and a missing one as an empty string.
  const type = planType.toLowerCase();
  return lifeCodes.some((code) => type.includes(code.toLowerCase())) ? coverageCode : type;
}

/**
 * Sorting comes after formatting because the content may replace a document's sortOrder. A missing
 * order counts as 0, so orders 2, none and 1 end up as none, 1, 2, and ties keep their received
 * order.
 */
export class CommercialPlanDocumentsAdapter extends BenefitsAdapter {
  transformResponse({ coverageCode, topics }: PlanDocuments & { coverageCode: string }): PlanDocuments {
    return {
      topics: topics.map(({ documents, topic }) => ({
        documents: documents
          .map((document) =>
            this.formatPlanDocumentDataFromContent(document, planTypeForLifeDocs(coverageCode, document.planType)),
          )
          .sort((a, b) => (a.sortOrder ?? 0) - (b.sortOrder ?? 0)),
        topic,
      })),
    };
  }

  private formatPlanDocumentDataFromContent(document: PlanDocument, planType: string): PlanDocument {
    // A document with no plan type, or with the ANY type, skips the content lookup unless its
    // download id is a document type. The plan type arrives here in lower case, hence toUpperCase
    // before the comparison.
    const keepsOwnTexts =
      document.downloadIdType !== DownloadIdType.DOCUMENT_TYPE && ['', PlanType.ANY].includes(planType.toUpperCase());
    // The key is plan type and document type joined with no separator, so both must match the
    // content's spelling. When no entry is found, the document's own texts and order stay.
    const link = keepsOwnTexts
      ? undefined
      : getValueFromContent(planType + document.documentType, this.context.content.planDocument.docLinks);
    return {
      ...document,
      linkDescription: link?.description ?? document.linkDescription,
      linkName: link?.text ?? document.linkName,
      planType,
      sortOrder: link?.sortOrder ?? document.sortOrder,
    };
  }
}

export class CommercialAnnualNoticeOfChangeDocumentsAdapter extends BenefitsAdapter {
  transformResponse(answer: AnnualNoticeResponse): { planDocuments: AnnualNoticeDocument[] } {
    return {
      planDocuments: findList(answer, 'document').map(({ docDesc, documentTypeCd, planType, URI }) => ({
        documentDescription: docDesc,
        documentTypeCode: documentTypeCd,
        linkName: documentTypeCd,
        planType,
        sortOrder: 0,
        uri: URI,
      })),
    };
  }
}

/**
 * Unlike the other adapters here, this one returns a promise, so its result has to be awaited.
 */
export class CommercialDownloadPdfDocumentsAdapter extends BenefitsAdapter {
  transformResponse(blob: Blob): Promise<string> {
    return readBlobAsBase64(blob);
  }
}
