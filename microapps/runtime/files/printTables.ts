import { printPage } from '@platform/print';

import { escapeHtml, toHtmlPage } from './printedPage';

export interface PrintTable {
  heading?: string;
  rows: readonly (readonly string[])[];
}

const STYLES = `table { border-collapse: collapse; width: 100%; } td { border-bottom: 1px solid #ccc; padding: 6px 8px 6px 0; }
td:not(:first-child):last-child { text-align: right; }`;

export function toPrintedPage(title: string, tables: readonly PrintTable[], language: string): string {
  const body = tables.map(({ heading, rows }) => {
    const lines = rows.map((cells) => `<tr>${cells.map((cell) => `<td>${escapeHtml(cell)}</td>`).join('')}</tr>`);
    return `${heading ? `<h2>${escapeHtml(heading)}</h2>` : ''}<table>${lines.join('')}</table>`;
  });
  return toHtmlPage({ body: body.join(''), language, styles: STYLES, title });
}

/** Offers to print some tables under a title. */
export const printTables = (title: string, tables: readonly PrintTable[], language: string): Promise<void> =>
  printPage({ html: toPrintedPage(title, tables, language), title });
