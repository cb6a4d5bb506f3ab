/*
 * Builds an HTML page with one section for each card and hands it to the platform's print call.
 * The building is a function of its own, which returns the markup without printing.
 */
import { escapeHtml, toHtmlPage } from '@microapps/runtime';

import { printPage } from '@platform/print';

interface PrintedCard {
  faces: readonly string[];
  /** Of a card without pictures. */
  fields: readonly (readonly [label: string, value: string])[];
  patientName: string;
}

/**
 * `break-inside: avoid` keeps a card's name, pictures and table together on one sheet where they
 * fit.
 */
const STYLES = `section { break-inside: avoid; } img { border: 1px solid #333; border-radius: 8px; margin: 0 12px 12px 0; width: 3.4in; }
td { padding: 2px 16px 2px 0; }`;

export function toPrintedCards(title: string, cards: readonly PrintedCard[], language: string): string {
  const sections = cards.map(({ faces, fields, patientName }) => {
    // Every value put into the markup is escaped, as a name or label may hold `<` or `&`.
    const images = faces.map((uri) => `<img alt="" src="${escapeHtml(uri)}">`).join('');
    const rows = fields
      .map((cells) => `<tr>${cells.map((cell) => `<td>${escapeHtml(cell)}</td>`).join('')}</tr>`)
      .join('');
    // With no fields, `rows` is an empty string and the table is left out.
    return `<section><h2>${escapeHtml(patientName)}</h2>${images}${rows && `<table>${rows}</table>`}</section>`;
  });
  return toHtmlPage({ body: sections.join(''), language, styles: STYLES, title });
}

export const printIdCards = (title: string, cards: readonly PrintedCard[], language: string): Promise<void> =>
  printPage({ html: toPrintedCards(title, cards, language), title });
