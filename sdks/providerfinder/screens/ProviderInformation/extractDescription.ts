import { stripHTMLTags } from '@core/content';

const FIRST_HEADING = /<h3\b[^>]*>[^<]*<\/h3>/i;

/** The text of an article, whose heading would repeat the one over it. */
export const extractDescription = (html = ''): string => stripHTMLTags(html.replace(FIRST_HEADING, '')).trim();
