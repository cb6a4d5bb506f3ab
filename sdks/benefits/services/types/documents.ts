import type { Benefits } from '@core/models';

export interface PlanDocument {
  /** A web page's address or, whatever `downloadIdType` says, a key for `getDownloadPdfDocument`. */
  documentKey: string;
  documentType: string;
  downloadIdType: Benefits.DownloadIdType;
  linkDescription?: string;
  linkName: string;
  planType?: string;
  sortOrder?: number;
}

export interface PlanDocuments {
  topics: { documents: PlanDocument[]; topic: string }[];
}

export interface AnnualNoticeDocument {
  /** The name to show. */
  documentDescription: string;
  documentTypeCode: string;
  linkName: string;
  planType: string;
  sortOrder: number;
  /** For `getDownloadPdfDocument`, with `documentTypeCode`. */
  uri: string;
}
