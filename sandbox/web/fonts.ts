import { readFile } from 'node:fs/promises';

import { Hono } from 'hono';

import { getFontFile } from '../files';

const FACES = { 400: '400Regular', 600: '600SemiBold' };

/** The app's own letters, so that a page looks the same in it on every machine. */
export const FONT_FACES = Object.keys(FACES)
  .map((weight) => `@font-face { font-family: Roboto; font-weight: ${weight}; src: url(/files/fonts/${weight}.ttf); }`)
  .join('\n');

export const fonts = new Hono();
for (const [weight, name] of Object.entries(FACES)) {
  fonts.get(`/${weight}.ttf`, async (c) =>
    c.body(await readFile(getFontFile(name)), 200, {
      // A frame that is shut off from the app asks as a stranger.
      'access-control-allow-origin': '*',
      'cache-control': 'public, max-age=31536000, immutable',
      'content-type': 'font/ttf',
    }),
  );
}
