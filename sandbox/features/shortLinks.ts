/*
 * Resolves the id of a short link to a place in the app, and answers with an empty object when the
 * id is missing or unknown.
 */
import type { ShortLinkResponse } from '@app/navigation/links/endpoints';
import { AppUrl } from '@core/models';

import type { SandboxFeature } from '../backend/feature';

const LINKS = new Map<string, ShortLinkResponse>([
  ['claims', { deeplinkUrl: '/member/claims' }],
  ['inbox', { appUrl: AppUrl.MESSAGE_CENTER_SUMMARY }],
]);

export const shortLinks: SandboxFeature = {
  operations: { SHORT_SM_DEEP_LINK: (call): ShortLinkResponse => LINKS.get(call.params.id ?? '') ?? {} },
};
