import { MarkdownRenderer } from '@ui/markdown';

/** The editors write some of their texts in HTML. */
export const parseHtmlFromMarkdown = (html: string) => <MarkdownRenderer html={html} />;
