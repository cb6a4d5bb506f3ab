import { printPage } from '@platform/print';

export interface PrintTable {
  heading?: string;
  rows: readonly (readonly string[])[];
}

const ENTITIES: Record<string, string> = { '"': '&quot;', '&': '&amp;', '<': '&lt;', '>': '&gt;' };
const escape = (text: string) => text.replace(/["&<>]/g, (character) => ENTITIES[character] ?? '');

const STYLES = `body { font: 11pt/1.4 sans-serif; margin: 24px; } h1 { font-size: 16pt; } h2 { font-size: 12pt; }
table { border-collapse: collapse; width: 100%; } td { border-bottom: 1px solid #ccc; padding: 6px 8px 6px 0; }
td:not(:first-child):last-child { text-align: right; }`;

export function toPrintedPage(title: string, tables: readonly PrintTable[], language: string): string {
  const body = tables.map(({ heading, rows }) => {
    const lines = rows.map((cells) => `<tr>${cells.map((cell) => `<td>${escape(cell)}</td>`).join('')}</tr>`);
    return `${heading ? `<h2>${escape(heading)}</h2>` : ''}<table>${lines.join('')}</table>`;
  });
  const head = `<meta charset="utf-8"><title>${escape(title)}</title><style>${STYLES}</style>`;
  return `<!doctype html><html lang="${language}"><head>${head}</head><body><h1>${escape(title)}</h1>${body.join('')}</body></html>`;
}

/** Offers to print some tables under a title. */
export const printTables = (title: string, tables: readonly PrintTable[], language: string): Promise<void> =>
  printPage({ html: toPrintedPage(title, tables, language), title });
