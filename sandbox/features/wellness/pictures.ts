/*
 * Draws the pictures that the app asks for by name. The route takes the name out of the path, and
 * draw chooses between confetti, a badge's medal and, for the other names, an emblem picked by
 * pattern. The resulting PNG bytes stay in one map while the process runs, so a later request for
 * the same name is served from there.
 */
import { Engagement } from '@core/models';
import { isOfEnumType } from '@core/utils';
import { FIGURES, TONES } from '@sdks/myhealthdashboard/illustrations/medals';

import type { SandboxFeature } from '../../backend/feature';
import { drawEmblem, emblems, type places } from '../../emblems';
import { makePng } from '../../files';

/** Where both lines keep the pictures of articles, plans and programs. */
const PICTURE = /\/(?:massets|semassets|public\/images)\/(?:.*\/)?([^/]+)\.(?:jpe?g|png)$/;

const HUES = [204, 262, 158, 24, 340, 186, 46];

/** What a picture's name says that it is about. Names begin with the id of their plan or program. */
const topics: [name: RegExp, emblem: keyof typeof emblems][] = [
  [/^ap\deat|^choose|benefits-card|^ch\b/i, 'apple'],
  [/^ap\dget|moveclub|your-habits/i, 'dumbbell'],
  [/^ap\dinc/i, 'sun'],
  [/^ap\dred|^ewbr/i, 'lotus'],
  [/^ap\dsle/i, 'moon'],
  [/^ap\dlos|^wmp/i, 'scale'],
  [/^ap\dden|^dcb|smile/i, 'tooth'],
  [/^vcb/i, 'eye'],
  [/^tsb/i, 'car'],
  [/^lcs|^247/i, 'phone'],
  [/^ftrmm|^ohr|^hrac|^tvom|about-you/i, 'family'],
  [/^pvo/i, 'video'],
  [/^ycp|^hrs|hra/i, 'check'],
  [/device/, 'watch'],
  [/locked/, 'lock'],
  [/completed/, 'check'],
  [/milestone|^brh/i, 'star'],
];

/** Where words are printed over a picture. */
const underWords: [name: RegExp, place: keyof typeof places][] = [
  [/^questionnaire_/, 'besideWords'],
  [/^ap\d[a-z]+\d-card$/, 'aboveWords'],
  [/^ap\d[a-z]+\d(-progress)?$/, 'behindWords'],
];

function drawTopic(name: string): Buffer {
  const topic = name.replace(/^sme_md_lg_/, '');
  // The seed depends on nothing but the name, so it is the same after a restart: 'ab' gives 97 +
  // 98 = 195.
  const seed = Array.from(topic).reduce((sum, sign) => sum + (sign.codePointAt(0) ?? 0), 0);
  // The first matching pattern wins, so the order of topics matters: 'hrac' is caught by the
  // family's ^hrac before the looser hra of the check mark. A name that matches none gets a heart.
  const emblem = emblems[topics.find(([pattern]) => pattern.test(topic))?.[1] ?? 'heart'];
  return drawEmblem(emblem, seed, underWords.find(([pattern]) => pattern.test(topic))?.[1]);
}

/** Goes behind another picture. */
function drawConfetti(): string {
  const dots = Array.from({ length: 60 }, (_, index) => {
    // Fixed steps that wrap at the width and height scatter the dots without chance, so each
    // drawing is the same. Index 2 lands at 593.4 - 480 = 113.4 across and 306.2 - 270 = 36.2
    // down.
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
  // Both parts must be known before TONES and FIGURES are read by them. Returning undefined sends
  // the name on to drawTopic.
  if (!isBadge(badge) || !isLevel(level)) return undefined;
  const [face, edge] = TONES[level];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 100 100">
    <path d="M32 66 24 96l14-6 12 8 12-8 14 6-8-30Z" fill="${edge}"/>
    <circle cx="50" cy="44" r="36" fill="${face}" stroke="${edge}" stroke-width="4"/>
    <path d="${FIGURES[badge]}" fill="#fff" stroke="#fff" stroke-width="2" stroke-linejoin="round"/>
  </svg>`;
}

function draw(name: string): Buffer {
  // Confetti and medals are SVG text that still has to become a PNG, whereas drawTopic already
  // returns its bytes.
  const own = name === 'confetti' ? drawConfetti() : drawMedal(name);
  return own ? makePng(own) : drawTopic(name);
}

/**
 * The key is the bare name, so the same name in another folder or with another extension shares
 * one picture.
 */
const drawn = new Map<string, Uint8Array<ArrayBuffer>>();

export const pictures: SandboxFeature = {
  routes: (app) =>
    void app.use('/api/*', async (c, next) => {
      // Folders and extension stay outside the group: '/api/massets/x/ap1get1.jpg' gives
      // 'ap1get1'. Any other path is left to the handlers that follow.
      const name = PICTURE.exec(c.req.path)?.[1];
      if (!name) return next();
      const picture = drawn.get(name) ?? new Uint8Array(draw(name));
      drawn.set(name, picture);
      // The bytes are a PNG even where the path ends in .jpg, so the type is set by the content
      // and not by the name.
      return new Response(picture, { headers: { 'content-type': 'image/png' } });
    }),
};
