import { printPage } from '@platform/print';

interface PrintedCard {
  faces: readonly string[];
  /** Of a card without pictures. */
  fields: readonly (readonly [label: string, value: string])[];
  patientName: string;
}

const ENTITIES: Record<string, string> = { '"': '&quot;', '&': '&amp;', '<': '&lt;', '>': '&gt;' };
const escape = (text: string) => text.replace(/["&<>]/g, (character) => ENTITIES[character] ?? '');

const STYLES = `body { font: 11pt/1.4 sans-serif; margin: 24px; } h1 { font-size: 16pt; } h2 { font-size: 12pt; }
section { break-inside: avoid; } img { border: 1px solid #333; border-radius: 8px; margin: 0 12px 12px 0; width: 3.4in; }
td { padding: 2px 16px 2px 0; }`;

export function toPrintedCards(title: string, cards: readonly PrintedCard[], language: string): string {
  const sections = cards.map(({ faces, fields, patientName }) => {
    const images = faces.map((uri) => `<img alt="" src="${escape(uri)}">`).join('');
    const rows = fields.map((cells) => `<tr>${cells.map((cell) => `<td>${escape(cell)}</td>`).join('')}</tr>`).join('');
    return `<section><h2>${escape(patientName)}</h2>${images}${rows && `<table>${rows}</table>`}</section>`;
  });
  const head = `<meta charset="utf-8"><title>${escape(title)}</title><style>${STYLES}</style>`;
  return `<!doctype html><html lang="${language}"><head>${head}</head><body><h1>${escape(title)}</h1>${sections.join('')}</body></html>`;
}

export const printIdCards = (title: string, cards: readonly PrintedCard[], language: string): Promise<void> =>
  printPage({ html: toPrintedCards(title, cards, language), title });
