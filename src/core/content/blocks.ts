import { type ContentBlock, ContentType } from '../models';

const text =
  (type: ContentType) =>
  (content: string, inline?: Record<string, ContentBlock>): ContentBlock => ({
    type,
    content,
    ...(inline && {
      dynamicText: Object.entries(inline).map(([placeholderToReplace, item]) => ({ ...item, placeholderToReplace })),
    }),
  });

const actionable =
  (type: ContentType) =>
  (content: string, action: string, adobeTag?: string): ContentBlock => ({
    type,
    content,
    action,
    ...(adobeTag && { adobeTag }),
  });

export const h1 = text(ContentType.H1);
export const h2 = text(ContentType.H2);
export const h3 = text(ContentType.H3);
export const h5 = text(ContentType.H5);
export const body = text(ContentType.BODY);
export const bodySmall = text(ContentType.BODY_SMALL);

export const appLink = actionable(ContentType.LINK_IN_APP_TEXT);
export const webLink = actionable(ContentType.LINK_EXTERNAL_BROWSER);
export const webButton = actionable(ContentType.BUTTON_EXTERNAL_BROWSER);
export const callButton = actionable(ContentType.BUTTON_PHONE_NUMBER);
export const phone = (number: string, adobeTag?: string) =>
  actionable(ContentType.PHONE_NUMBER)(number, number, adobeTag);

export const bullets = (...content: ContentBlock[]): ContentBlock => ({ type: ContentType.BULLET_GROUP, content });
export const actionGroup = (...content: ContentBlock[]): ContentBlock => ({ type: ContentType.ACTION_GROUP, content });
export const spacing = (units: number): ContentBlock => ({ type: ContentType.SPACING, action: String(units) });
export const lineBreak: ContentBlock = { type: ContentType.LINE_BREAK };

export const pageLink = actionable(ContentType.LINK_IN_APP_CONTENT);

/** Pages of blocks by key. A `pageLink` leads from one to another. */
export type ContentPages = Partial<Record<string, ContentBlock[]>>;

/** A page has a title of its own, or shares that of the page which links to it. */
export function findPageTitle(pages: ContentPages, titles: Record<string, string>, key: string | undefined) {
  const entries = Object.entries(titles);
  const linksToKey = (page: string) => pages[page]?.some(({ action }) => action === key);
  return (entries.find(([page]) => page === key) ?? entries.find(([page]) => key && linksToKey(page)))?.[1];
}
