import { NavigationContext, NavigationRouteContext, StackActions } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { callPhoneNumber, openOutside } from '@core/device';
import { CommonScreen, ContentType, type ContentBlock } from '@core/models';
import { useUnknownSdkContext } from '@core/sdk';
import { consoleLog, getStringProp } from '@core/utils';

import { blockText } from './blockProps';

export interface ContentOptions {
  /** One page, or pages by key, of which the route's `key` parameter picks one. */
  content: readonly ContentBlock[] | Partial<Record<string, readonly ContentBlock[]>>;
  getStateTag?: (key: string | undefined) => string | undefined;
  /** Takes over the presses on links inside a text. `followLink` does what the link would have done. */
  linkAction?: (action: string, linkText: string, followLink: () => void) => void;
}

const isPage = (content: ContentOptions['content']): content is readonly ContentBlock[] => Array.isArray(content);

function pageOf(content: ContentOptions['content'], key: string | undefined) {
  if (isPage(content)) return content;
  return key !== undefined && Object.hasOwn(content, key) ? (content[key] ?? []) : [];
}

export function useContentRenderer({ content, getStateTag, linkAction }: ContentOptions) {
  const { metrics, navigationHandler } = useUnknownSdkContext();
  // Read as contexts, since blocks are also drawn in popups outside any navigator.
  const navigation = use(NavigationContext);
  const key = getStringProp(use(NavigationRouteContext)?.params, 'key');

  const trackPage = useEffectEvent((pageKey: string | undefined) => {
    if (!getStateTag) return;
    const tag = getStateTag(pageKey);
    if (tag) metrics.trackState(tag);
    else consoleLog.warn('analytics tag not provided for this content screen');
  });
  useEffect(() => trackPage(key), [key]);

  const onContentPagePress = (pageKey: string | undefined) => {
    if (pageKey) navigation?.dispatch(StackActions.push(CommonScreen.CONTENT_RENDERER, { key: pageKey }));
    else consoleLog.warn('Content page press called with no action');
  };

  const follow = (block: ContentBlock) => {
    const { action, options, type } = block;
    switch (type) {
      case ContentType.LINK_IN_APP_CONTENT:
        return onContentPagePress(action);
      case ContentType.BUTTON_PHONE_NUMBER:
      case ContentType.PHONE_NUMBER:
        return callPhoneNumber(action ?? blockText(block));
      case ContentType.BUTTON_EXTERNAL_BROWSER:
      case ContentType.LINK_EXTERNAL_BROWSER:
        return openOutside(action ?? '');
      default:
        if (action) navigationHandler.linkTo({ action, params: options?.navParams });
    }
  };

  const track = ({ adobeData, adobeTag }: ContentBlock) => {
    if (adobeTag) metrics.trackAction(adobeTag, adobeData);
  };

  return {
    contentBlocks: pageOf(content, key),
    onInlinePress(item: ContentBlock) {
      track(item);
      if (linkAction) linkAction(item.action ?? '', blockText(item), () => follow(item));
      else follow(item);
    },
    onPress(block: ContentBlock) {
      // A card alone navigates first and records the press then.
      const steps = block.type === ContentType.CARD_LINK ? [follow, track] : [track, follow];
      for (const step of steps) step(block);
    },
  };
}
