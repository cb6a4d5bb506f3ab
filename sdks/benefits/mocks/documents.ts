/*
 * Builds the mocked answers for a plan's documents, the annual notices and the welcome video.
 * Documents and notices take their titles from the same table, keyed by document type.
 */
import { Benefits } from '@core/models';
import { toBase64 } from '@platform/crypto/encoding';

import type { PlanDocuments } from '../services/types';
import type { AnnualNoticeResponse, WelcomeVideoResponse } from '../services/wire';
import type { Say } from './plan';

const { CoverageTypeCode: Code, DownloadIdType } = Benefits;

/**
 * A coverage code that isn't listed yields undefined, and its documents then carry no plan type.
 */
const planTypes: Partial<Record<string, string>> = {
  [Code.DENTAL]: 'Dental',
  [Code.LIFE]: 'Basic Life',
  [Code.MEDICAL]: 'Medical',
  [Code.PHARMACY]: 'Pharmacy',
  [Code.VISION]: 'Vision',
};

export const documentTitles = (say: Say): Partial<Record<string, string>> => ({
  ANOC: say('Annual Notice of Changes', 'Aviso anual de cambios'),
  EOC: say('Certificate of Coverage', 'Certificado de cobertura'),
  FORMULARY: say('Drug List', 'Lista de medicamentos'),
  RIGHTS: say('Your Rights and Responsibilities', 'Sus derechos y responsabilidades'),
  SBC: say('Summary of Benefits', 'Resumen de beneficios'),
});

export function planDocuments(coverageCode: string, say: Say): PlanDocuments {
  // A type without a title falls back to its own code as the link text.
  const document = (documentType: string, downloadIdType: Benefits.DownloadIdType, planType?: string) => ({
    documentKey: `${coverageCode}-${documentType}`,
    documentType,
    downloadIdType,
    linkName: documentTitles(say)[documentType] ?? documentType,
    planType,
  });
  const planType = planTypes[coverageCode];
  // Pharmacy coverage offers just the drug list. Other codes, unlisted ones included, get the
  // certificate and the summary.
  const types = planType === 'Pharmacy' ? ['FORMULARY'] : ['EOC', 'SBC'];
  return {
    topics: [
      {
        documents: types.map((type) => document(type, DownloadIdType.DOCUMENT_TYPE, planType)),
        topic: say('Your Plan', 'Su plan'),
      },
      { documents: [document('RIGHTS', DownloadIdType.UUID)], topic: say('Notices', 'Avisos') },
    ],
  };
}

export function annualNotices(year: string, say: Say): AnnualNoticeResponse {
  // For the year 2030 the first entry reads "Annual Notice of Changes 2030" and points to
  // notices/2030/ANOC.
  return {
    document: ['ANOC', 'EOC', 'FORMULARY'].map((type) => ({
      docDesc: `${documentTitles(say)[type]} ${year}`,
      documentTypeCd: type,
      planType: 'Medical',
      URI: `notices/${year}/${type}`,
    })),
  };
}

/**
 * The link is wrapped twice, as JSON and then as base64, so a reader has to decode before parsing.
 */
export const welcomeVideo = (href: string): WelcomeVideoResponse => ({
  response: toBase64(JSON.stringify({ _links: { 'video-stream': [{ href }] } })),
});
