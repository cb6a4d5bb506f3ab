import { Engagement } from '@core/models';
import { isOfEnumType } from '@core/utils';
import { FIGURES, TONES } from '@sdks/myhealthdashboard/illustrations/medals';

import type { SandboxFeature } from '../../backend/feature';
import { makePng } from '../../files';

/** Where both lines keep the pictures of articles, plans and programs. */
const PICTURE = /\/(?:massets|semassets|public\/images)\/(?:.*\/)?([^/]+)\.(?:jpe?g|png)$/;

const HUES = [204, 262, 158, 24, 340, 186, 46];

/** Hills under a sun. The same name always gives the same picture, and its neighbours others. */
function drawLandscape(name: string): string {
  const seed = Array.from(name).reduce((sum, sign) => (sum * 31 + (sign.codePointAt(0) ?? 0)) % 9973, 7);
  const hue = HUES[seed % HUES.length] ?? 204;
  const hill = (height: number, lightness: number) =>
    `<path d="M0 ${height} C 110 ${height - 60 - (seed % 40)}, 190 ${height + 50}, 330 ${height - 20} S 430 ${height - 60}, 480 ${height - 50} V270 H0 Z" fill="hsl(${hue} 42% ${lightness}%)"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="270">
    <rect width="480" height="270" fill="hsl(${hue} 60% 86%)"/>
    <circle cx="${90 + (seed % 300)}" cy="${60 + (seed % 30)}" r="34" fill="hsl(${hue} 80% 96%)"/>
    ${hill(170, 66)}${hill(210, 50)}${hill(245, 36)}
  </svg>`;
}

/** Goes behind another picture. */
function drawConfetti(): string {
  const dots = Array.from({ length: 60 }, (_, index) => {
    const [x, y] = [(index * 296.7) % 480, (index * 153.1) % 270];
    return `<circle cx="${x}" cy="${y}" r="${3 + (index % 3)}" fill="hsl(${HUES[index % HUES.length]} 70% 60%)"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="270">
    <rect width="480" height="270" fill="#f7f7f7"/>${dots.join('')}
  </svg>`;
}

const isBadge = isOfEnumType(Engagement.BadgeID);
const isLevel = isOfEnumType(Engagement.BadgeLevel);

/** "ACHIEVE-GOLD" as its medal, and "ACHIEVE" as one that is still to be earned. */
function drawMedal(name: string): string | undefined {
  const [badge = '', level = Engagement.BadgeLevel.INACTIVE] = name.split('-');
  if (!isBadge(badge) || !isLevel(level)) return undefined;
  const [face, edge] = TONES[level];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 100 100">
    <path d="M32 66 24 96l14-6 12 8 12-8 14 6-8-30Z" fill="${edge}"/>
    <circle cx="50" cy="44" r="36" fill="${face}" stroke="${edge}" stroke-width="4"/>
    <path d="${FIGURES[badge]}" fill="#fff" stroke="#fff" stroke-width="2" stroke-linejoin="round"/>
  </svg>`;
}

const draw = (name: string) => (name === 'confetti' ? drawConfetti() : (drawMedal(name) ?? drawLandscape(name)));

const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

export const pictures: SandboxFeature = {
  routes: (app) =>
    void app.use('/api/*', async (c, next) => {
      const name = PICTURE.exec(c.req.path)?.[1];
      if (!name) return next();
      const picture = drawn.get(name) ?? new Uint8Array(makePng(draw(name)));
      drawn.set(name, picture);
      return new Response(picture, { headers: { 'content-type': 'image/png' } });
    }),
};
