import { DebugEvent, eventBus } from '@core/events';
import type { ServiceProvider } from '@core/service';
import { hasProp } from '@core/utils';

import { type ContentArea, contentVersions } from './contentVersions';
import { GET_CONTENT } from './endpoints';
import type { ContentOverrideBlock } from './mergeContentOverrides';

interface DocumentRequest {
  appState: { appLocale: string };
  contentId: string;
  serviceProvider: Pick<ServiceProvider, 'callService'>;
}

let documents: Map<string, ContentOverrideBlock> | undefined;

/** A new map for each environment, so that a late answer of the old one cannot land in it. */
function currentDocuments(): Map<string, ContentOverrideBlock> {
  if (!documents) eventBus.once(DebugEvent.ENVIRONMENT_CHANGED, () => (documents = undefined));
  return (documents ??= new Map());
}

async function fetchDocument({ contentId, serviceProvider }: DocumentRequest): Promise<ContentOverrideBlock> {
  try {
    const body = await serviceProvider.callService(GET_CONTENT.setParams({ contentId }));
    const { 'x-powered': _service, ...document } = body ?? {};
    eventBus.emit(DebugEvent.TOAST, `📗 ${contentId} fetched`);
    return document;
  } catch (error) {
    // Most areas have nothing published.
    if (hasProp(error, 'status') && error.status === 404) return {};
    throw error;
  }
}

/** Any document of the content service, in the app's language. */
export async function getStrapiData(request: DocumentRequest): Promise<ContentOverrideBlock> {
  const cache = currentDocuments();
  const key = `${request.contentId}:${request.appState.appLocale}`;
  const document = cache.get(key) ?? (await fetchDocument(request));
  cache.set(key, document);
  return document;
}

/** The texts published for an area since this version of the app was released. */
export function getContent(
  area: ContentArea,
  appState: DocumentRequest['appState'],
  serviceProvider: DocumentRequest['serviceProvider'],
): Promise<ContentOverrideBlock> {
  return getStrapiData({ appState, contentId: `one-tavrin-${area}-v${contentVersions[area]}`, serviceProvider });
}
