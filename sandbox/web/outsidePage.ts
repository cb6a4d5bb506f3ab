/*
 * Answers for an outside web address with a titled page in English and Spanish, or with a PDF when
 * the path ends in `.pdf`.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';

import { pdfResponse } from '../files';
import { page } from './page';

/**
 * Takes the last segment: `member-eob.pdf` loses its ending, becomes `member eob`, then `member
 * EOB` and at last `Member EOB`. Without segments, or when nothing is left of the last one, the
 * host is the title.
 */
export function titleOf(host: string, segments: string[]): string {
  const words = segments
    .at(-1)
    ?.replace(/\.\w+$/, '')
    .replace(/[-_+]+/g, ' ')
    .replace(/\beob\b/g, 'EOB')
    .replace(/\bmedica(re|id)\b/g, 'Medica$1')
    .trim();
  return words ? words.charAt(0).toUpperCase() + words.slice(1) : host;
}

/** Stands in for any web address: `/web/example.com/help` plays `https://example.com/help`. */
export async function outsidePage(c: Context): Promise<Response> {
  const [host = '', ...segments] = c.req.path.split('/').slice(2).filter(Boolean);
  const title = titleOf(host, segments);
  const address = [host, ...segments].join('/');
  const breakable = segments.map((segment) => html`/<wbr />${segment}`);
  if (c.req.path.endsWith('.pdf')) return pdfResponse({ title, lines: [`This document stands in for ${address}.`] });

  return c.html(
    page(
      title,
      html`<p class="card">This page stands in for <strong>${host}${breakable}</strong>.</p>
        <p class="card" lang="es">Esta página representa a <strong>${host}${breakable}</strong>.</p>`,
    ),
  );
}
