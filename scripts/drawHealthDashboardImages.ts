// Draws the pictures behind the action plans: `npx tsx scripts/drawHealthDashboardImages.ts`.
import { writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

/** Each emblem is drawn in lines on a tile of 40 by 40. The gradient is dark enough for white text. */
const pictures: Record<string, [from: string, to: string, emblem: string]> = {
  eatHealthy: [
    '#1F6B3A',
    '#4C8C2B',
    '<path d="M20 13c-3-3-10-2-10 6 0 7 5 13 8 13 1 0 1-1 2-1s1 1 2 1c3 0 8-6 8-13 0-8-7-9-10-6Zm0 0c0-3 1-6 5-7"/>',
  ],
  getActive: [
    '#0B4F8A',
    '#1179A8',
    '<path d="M7 28v-9c4 2 7 0 8-5l3-2 6 8 7 3c2 1 3 3 3 5Zm0 4h27M18 18l3-2m0 6 3-2"/>',
  ],
  increaseEnergy: ['#8A3B00', '#B4560A', '<path d="M22 6 10 22h9l-2 12 13-17h-9Z"/>'],
  linkDevice: [
    '#263A5E',
    '#3D5C93',
    '<rect x="12" y="12" width="16" height="16" rx="5"/><path d="M15 12V6h10v6M15 28v6h10v-6M20 16v4l3 2"/>',
  ],
  loseWeight: [
    '#5B2A86',
    '#8147A8',
    '<rect x="8" y="10" width="24" height="22" rx="5"/><path d="M13 20a7 7 0 0 1 14 0Zm7 0 3-4"/>',
  ],
  reduceStress: [
    '#0D5C63',
    '#1F7F78',
    '<path d="M20 30c-6 0-12-3-14-9 5-1 8 0 10 2-1-5 1-9 4-12 3 3 5 7 4 12 2-2 5-3 10-2-2 6-8 9-14 9Z"/>',
  ],
  sleepWell: ['#1C2350', '#3F3F8F', '<path d="M24 8a13 13 0 1 0 8 19A14 14 0 0 1 24 8Zm7 2v5m-2.500-2.500h5"/>'],
};

// The key becomes the name of the PNG, so renaming an entry writes a new file and leaves the old
// one in place.
for (const [file, [from, to, emblem]] of Object.entries(pictures)) {
  // Later elements cover earlier ones: gradient, two faint circles, emblem. Scaling the 40 by 40
  // tile by 6 makes it 240 wide, and the shift puts it at x 180 to 420 and y 90 to 330, the exact
  // middle of 600 by 420. The stroke grows too, from 1.6 to 9.6, so a new scale needs a new shift
  // and perhaps a new stroke width.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="420">
    <linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="600" height="420" fill="url(#g)"/>
    <g fill="#fff" fill-opacity=".07"><circle cx="500" cy="60" r="150"/><circle cx="80" cy="400" r="170"/></g>
    <g transform="translate(180 90) scale(6)" fill="none" stroke="#fff" stroke-opacity=".28" stroke-width="1.6"
      stroke-linecap="round" stroke-linejoin="round">${emblem}</g></svg>`;
  // The path is relative, so the script has to start in the root of the repository. The folder has
  // to exist already, since writeFileSync doesn't create it.
  writeFileSync(`sdks/myhealthdashboard/illustrations/images/${file}.png`, new Resvg(drawing).render().asPng());
}
