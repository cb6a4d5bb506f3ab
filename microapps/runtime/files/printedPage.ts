const ENTITIES: Record<string, string> = { '"': '&quot;', '&': '&amp;', '<': '&lt;', '>': '&gt;' };
export const escapeHtml = (text: string): string => text.replace(/["&<>]/g, (character) => ENTITIES[character] ?? '');

const STYLES = 'body { font: 11pt/1.4 sans-serif; margin: 24px; } h1 { font-size: 16pt; } h2 { font-size: 12pt; }';

interface PageParts {
  /** HTML, in which every text is escaped already. */
  body: string;
  language: string;
  styles: string;
  title: string;
}

/** A page for the printer. */
export function toHtmlPage({ body, language, styles, title }: PageParts): string {
  const head = `<meta charset="utf-8"><title>${escapeHtml(title)}</title><style>${STYLES}\n${styles}</style>`;
  return `<!doctype html><html lang="${language}"><head>${head}</head><body><h1>${escapeHtml(title)}</h1>${body}</body></html>`;
}
