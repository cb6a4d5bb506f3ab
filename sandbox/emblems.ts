/*
 * Draws the sandbox's pictures: a white line emblem on a gradient of two colors, with two faint
 * circles behind it. A caller picks a look from `emblems` and, if the picture has words on it, a
 * spot from `places`. `drawEmblem` puts both into one SVG of 600 by 338 and has `makePng` turn
 * that into the image's bytes. The same look, seed and place give the same SVG.
 */
import { makePng } from './files';

/** The colors from corner to corner, and what is drawn on them in a square of 40. */
type Look = readonly [from: string, to: string, emblem: string];

/**
 * The shapes set no fill or stroke, because they inherit both from the group that `drawEmblem`
 * wraps around them. `satisfies` checks each entry as a `Look` and still keeps the exact names, so
 * a misspelled emblem does not compile.
 */
export const emblems = {
  apple: [
    '#2F6B2A',
    '#9CC25A',
    '<path d="M20 14c-3-3-10-2-10 6 0 6 5 12 8 12 1 0 1-1 2-1s1 1 2 1c3 0 8-6 8-12 0-8-7-9-10-6Zm0 0c0-3 1-5 4-6"/>',
  ],
  car: [
    '#7A4A12',
    '#DDA54E',
    '<path d="M7 26v-6l4-1 3-6h12l4 6 3 1v6h-3M13 26h14M14 19h13"/><circle cx="11.500" cy="26" r="2.500"/><circle cx="28.500" cy="26" r="2.500"/>',
  ],
  check: ['#1F6B4F', '#7CC09B', '<circle cx="20" cy="20" r="12"/><path d="m14 20 4 5 8-9"/>'],
  dumbbell: ['#0B4F8A', '#59A6CF', '<path d="M8 20h24M11 14v12M15 11v18M25 11v18M29 14v12"/>'],
  eye: [
    '#3F4A8A',
    '#99A3DB',
    '<path d="M6 20c4-6 9-9 14-9s10 3 14 9c-4 6-9 9-14 9s-10-3-14-9Z"/><circle cx="20" cy="20" r="4"/>',
  ],
  family: [
    '#8A3B5E',
    '#D98BA5',
    '<circle cx="14" cy="14" r="4"/><circle cx="27" cy="17" r="3"/><path d="M6 31c0-6 3-10 8-10s8 4 8 10m0-4c1-2 3-3 5-3 4 0 6 3 6 7"/>',
  ],
  heart: [
    '#0E5A74',
    '#6FB3C9',
    '<path d="M20 31C11 25 7 20 7 15c0-4 3-7 6-7s5 1 7 4c2-3 4-4 7-4s6 3 6 7c0 5-4 10-13 16ZM9 20h7l2-4 4 8 2-4h7"/>',
  ],
  lock: ['#5A6472', '#A9B4C2', '<path d="M12 18h16v13H12zM15 18v-4a5 5 0 0 1 10 0v4M20 23v3"/>'],
  lotus: [
    '#0D5C63',
    '#6DB8AE',
    '<path d="M20 30c-6 0-12-3-14-9 5-1 8 0 10 2-1-5 1-9 4-12 3 3 5 7 4 12 2-2 5-3 10-2-2 6-8 9-14 9Z"/>',
  ],
  moon: ['#252B63', '#7C7FC4', '<path d="M24 8a13 13 0 1 0 8 19A14 14 0 0 1 24 8Zm7 2v5m-2.500-2.500h5"/>'],
  phone: ['#1F5F8B', '#7FB4D6', '<path d="M14 8 9 11c-1 9 11 21 20 20l3-5-6-4-3 3c-3-1-7-5-8-8l3-3Z"/>'],
  scale: [
    '#4A3B8A',
    '#A596DB',
    '<rect x="8" y="9" width="24" height="22" rx="4"/><path d="M13 18a9 9 0 0 1 14 0ZM20 18l3-4"/>',
  ],
  star: ['#8A5A0B', '#E0B04F', '<path d="m20 7 4 9 9 1-7 6 2 9-8-5-8 5 2-9-7-6 9-1Z"/>'],
  sun: [
    '#9A4A0F',
    '#EDA94F',
    '<circle cx="20" cy="20" r="6"/><path d="M20 7v4M20 29v4M7 20h4M29 20h4M11 11l3 3M26 26l3 3M29 11l-3 3M14 26l-3 3"/>',
  ],
  tooth: [
    '#14647A',
    '#5FB3C4',
    '<path d="M20 12c-3-2-9-3-9 4 0 5 3 6 4 13 .500 3 3 3 3 0 0-4 .500-6 2-6s2 2 2 6c0 3 2.500 3 3 0 1-7 4-8 4-13 0-7-6-6-9-4Z"/>',
  ],
  video: ['#1F5F8B', '#7FB4D6', '<rect x="7" y="13" width="18" height="14" rx="3"/><path d="m25 18 8-4v12l-8-4"/>'],
  watch: [
    '#33475B',
    '#8FA6BC',
    '<rect x="12" y="13" width="16" height="14" rx="4"/><path d="M15 13l1-6h8l1 6M15 27l1 6h8l1-6M20 17v3l3 2"/>',
  ],
} satisfies Record<string, Look>;

/** Some pictures have words printed over them, which an emblem must not cross. */
export const places = {
  aboveWords: { opacity: 1, transform: 'translate(230 12) scale(3.500)' },
  behindWords: { opacity: 0.25, transform: 'translate(190 60) scale(5.500)' },
  besideWords: { opacity: 1, transform: 'translate(395 45) scale(3)' },
  centered: { opacity: 1, transform: 'translate(190 60) scale(5.500)' },
};

/** Pictures of one emblem differ a little by their `seed`. */
export function drawEmblem([from, to, emblem]: Look, seed: number, place: keyof typeof places = 'centered'): Buffer {
  // The transform moves the square of 40 and then enlarges it. `centered` gives 40 × 5.5 = 220, so
  // the emblem spans 190 to 410 across and 60 to 280 down, around the middle of the picture. Line
  // widths grow along with it: 1.6 becomes 8.8.
  const { opacity, transform } = places[place];
  // For whole seeds from 0 up, `x` stays within 90 to 509 and `y` within 60 to 289. Seed 5 gives
  // 685 % 420 = 265, so x = 355, and 355 % 230 = 125, so y = 185. The smaller circle lies
  // opposite, at 245 and 153.
  const [x, y] = [90 + ((seed * 137) % 420), 60 + ((seed * 71) % 230)];
  return makePng(`<svg xmlns="http://www.w3.org/2000/svg" width="600" height="338">
    <linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
    <rect width="600" height="338" fill="url(#g)"/>
    <g fill="#fff" fill-opacity=".12"><circle cx="${x}" cy="${y}" r="110"/><circle cx="${600 - x}" cy="${338 - y}" r="60"/></g>
    <g transform="${transform}" fill="none" stroke="#fff" stroke-opacity="${opacity}" stroke-width="1.600" stroke-linecap="round"
      stroke-linejoin="round">${emblem}</g></svg>`);
}
