/*
 * Answers a wellness client's request from mock data, by tracing its URL back to a known
 * operation.
 */
import type { Business, Language } from '@core/models';

import { wellnessDocuments } from '../features/engagement/mocks/documents';
import { findOperation } from './findOperation';
import { mockTable } from './mockTable';

interface MockRequest {
  body?: unknown;
  business: Business;
  language: Language;
  method: string;
  url: string;
}

/** Mock mode's answer to a wellness client, which knows only an address: that of the operation behind it. */
export function getEngagementMock({ body, business, language, method, url }: MockRequest): unknown {
  // Strips the host, an /api/ prefix with its next segment, and the query:
  // /api/tolva/secure/sso/asca?x=1 leaves /secure/sso/asca.
  const path = url.replace(/^https?:\/\/[^/]+(\/api\/[^/]+)?/, '').replace(/\?.*/, '');
  // An unknown operation is looked up by its path.
  const { key = path, params } = findOperation(method, path) ?? {};
  const documents: Record<string, Record<Language, object> | undefined> = wellnessDocuments;
  const answer = params?.contentId ? documents[params.contentId]?.[language] : mockTable[key]?.[business];
  // Only undefined counts as missing; null is an answer.
  if (answer === undefined) throw new Error(`No mock answer for ${key} on the ${business} line`);
  return typeof answer === 'function' ? answer(typeof body === 'string' ? body : undefined) : answer;
}
