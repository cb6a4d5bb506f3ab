import type { ServiceProvider } from '@core/service';

import { parseUrl } from './appPath';
import { SHORT_SM_DEEP_LINK } from './endpoints';
import { SHORT_LINK } from './linkTables';

export function shortSmService(serviceProvider: ServiceProvider) {
  return {
    getShortSmDeepLink: ({ id }: { id: string }) => serviceProvider.callService(SHORT_SM_DEEP_LINK.setParams({ id })),
  };
}

export function isShortSmDeepLink(path: string): boolean {
  const { pathname, query } = parseUrl(path);
  return pathname.toLowerCase() === SHORT_LINK && Boolean(query.id);
}

export async function getWebLinkFromShortSmDeepLink(
  path: string,
  service: ReturnType<typeof shortSmService>,
): Promise<string | undefined> {
  const { id } = parseUrl(path).query;
  if (typeof id !== 'string') return undefined;
  const { appUrl, deeplinkUrl } = await service.getShortSmDeepLink({ id });
  return appUrl ?? deeplinkUrl ?? undefined;
}
