/*
 * Turns the tags that the bot sends into places to go. One memoized tag map, built with the
 * overrides from the config, serves both callbacks: canFollowTag tells whether a tag leads
 * anywhere, and tagNavigation goes there, outside the app for a web address and through the
 * navigation handler for the rest.
 */
import { useCallback, useMemo } from 'react';

import { openOutside } from '@core/device';
import type { NavigationHandler } from '@core/host';
import { consoleLog } from '@core/utils';

import { buildTagMap, getBackToPrevious, getTagParams, isWebAddress, tagConverter } from '../utils/navigationTags';

interface TagNavigationOptions {
  config: { tagOverrides?: Record<string, string> };
  navigationHandler: NavigationHandler;
}

export function useChatbotTagNavigation({ config: { tagOverrides }, navigationHandler }: TagNavigationOptions) {
  const tagMap = useMemo(() => buildTagMap(tagOverrides), [tagOverrides]);

  const canFollowTag = useCallback(
    (tag?: string) => {
      const destination = tag && tagConverter(tag, tagMap);
      return (
        Boolean(destination) && (isWebAddress(destination ?? '') || navigationHandler.canLinkTo(destination ?? ''))
      );
    },
    [navigationHandler, tagMap],
  );

  // Does not ask canLinkTo itself, so a caller that must know beforehand asks canFollowTag. A
  // missing tag becomes an empty string for the lookup.
  const tagNavigation = useCallback(
    async (tag = '', params?: object) => {
      const destination = tagConverter(tag, tagMap);
      if (!destination) {
        consoleLog.warn('Attempted to navigate to unknown destination!', tag);
      } else if (isWebAddress(destination)) {
        openOutside(destination);
      } else {
        const backToPrevious = getBackToPrevious(tag);
        navigationHandler.linkTo({ action: destination, backToPrevious, params: getTagParams(tag, params) });
      }
    },
    [navigationHandler, tagMap],
  );

  // The object keeps its identity until a callback changes, so hooks that depend on it do not run
  // at each render.
  return useMemo(() => ({ canFollowTag, tagNavigation }), [canFollowTag, tagNavigation]);
}
