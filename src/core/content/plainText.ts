import { DomUtils, parseDocument } from 'htmlparser2';

/** "&amp;" becomes "&", and "&rsquo;" an apostrophe. For text that has no tags, or none any more. */
export function decodeEntities(text: string): string {
  return text.replace(/&(?:#\d+|#x[\da-f]+|[a-z]+\d*);/gi, (entity) => DomUtils.textContent(parseDocument(entity)));
}

/** A lone angle bracket, as in "< 18 years", is not a tag and stays. */
export function stripHTMLTags(text: string): string {
  return decodeEntities(text.replace(/<br\s*\/?>/gi, ' ').replace(/<[/!]?[a-z-][^<>]*>/gi, ''));
}

/** Benefit texts carry their formatting tags entity-encoded: "&lt;b&gt;". */
export function stripCustomEncodedTags(text: string): string {
  return decodeEntities(text.replace(/&lt;br\s*\/?&gt;/gi, ' ').replace(/&lt;\/?[a-z](?:(?!&lt;).)*?&gt;/gi, ''));
}
