/*
 * Wraps a page's content in one HTML document: the title and the styles in the head, then a badge,
 * the title as heading and the content.
 */
import { html, raw } from 'hono/html';

import { FONT_FACES } from './fonts';

type Markup = ReturnType<typeof html>;

/**
 * Written into each page, which so needs no request for a stylesheet. `main` may break a word
 * anywhere, since a long address without blanks would otherwise run past the column.
 */
const STYLES = `
  ${FONT_FACES}
  * { box-sizing: border-box; }
  body { margin: 0; font: 16px/1.45 Roboto, system-ui, sans-serif; color: #1b2433; background: #f5f7fa; }
  main { max-width: 30rem; margin: 0 auto; padding: 20px; overflow-wrap: anywhere; }
  h1 { margin: 8px 0; font-size: 1.5rem; line-height: 1.2; }
  h2 { margin: 24px 0 8px; font-size: 1rem; }
  a { color: #14539a; }
  a[href^="tel:"] { white-space: nowrap; }
  label { display: block; margin-top: 12px; font-weight: 600; }
  input, select { display: block; width: 100%; min-height: 48px; margin-top: 4px; padding: 0 12px; font: inherit; font-weight: 400; color: inherit; background: #fff; border: 1px solid #76808f; border-radius: 10px; }
  button, .button { display: block; width: 100%; min-height: 48px; margin-top: 12px; padding: 12px 16px; font: inherit; font-weight: 600; text-align: center; text-decoration: none; color: #fff; background: #14539a; border: 0; border-radius: 24px; cursor: pointer; }
  .card { display: block; margin-top: 8px; padding: 12px 16px; font-weight: 400; text-align: left; color: inherit; background: #fff; border: 1px solid #d9dee6; border-radius: 12px; }
  .quiet { display: block; font-size: .875rem; color: #515c6d; }
  .badge { display: inline-block; padding: 2px 10px; font-size: .75rem; font-weight: 600; color: #6b4a00; background: #ffefc7; border-radius: 12px; }
  [role=alert] { padding: 12px 16px; color: #8f1d1d; background: #fdecec; border-radius: 12px; }
`;

/** The frame of every page that the sandbox shows in the in-app browser. */
export function page(title: string, body: Markup, language = 'en'): Markup {
  // `html` escapes plain strings, so a title with an angle bracket shows as text, while `body` is
  // markup already and goes in as it is. The styles need `raw`: the quotes in `a[href^="tel:"]`
  // would otherwise become entities, which a browser does not decode inside a style element, and
  // that rule would be lost.
  return html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        ${raw(`<style>${STYLES}</style>`)}
      </head>
      <body>
        <main>
          <span class="badge">Sandbox</span>
          <h1>${title}</h1>
          ${body}
        </main>
      </body>
    </html>`;
}
