// Draws the pictures of the wellness area's own screens from the tables below: `npx tsx scripts/drawWellnessImages.ts`.
import { mkdirSync, writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

/**
 * Scenes, the watch and the smaller pieces all land in this one folder, so a file name has to be
 * unique across the tables: a later write would replace an earlier picture.
 */
const FOLDER = 'engagement-sdk/images';

/** Figures stand on the right: the texts of a card lie over the left. */
const figures = {
  apple:
    '<circle cx="296" cy="132" r="40" fill="#D6455D"/><circle cx="324" cy="132" r="40" fill="#C2354D"/><path d="M310 96q2-22 20-28" stroke="#6B4A2B" stroke-width="6" fill="none" stroke-linecap="round"/><path d="M314 82q-22-18-38-2 18 16 38 2Z" fill="#4E9A5B"/>',
  scale:
    '<rect x="252" y="84" width="112" height="96" rx="18" fill="#fff"/><path d="M276 122a32 32 0 0 1 64 0Z" fill="#9EC3DD"/><path d="m308 122 14-20" stroke="#113966" stroke-width="5" stroke-linecap="round"/>',
  shoe: '<path d="M246 110q18 20 44 6l40 34q34 4 38 28H246Z" fill="#286CE2"/><path d="M246 172h122v12H246Z" fill="#fff"/><path d="m296 128 12-10m2 22 12-10" stroke="#fff" stroke-width="5" stroke-linecap="round"/>',
  lotus:
    '<path d="M308 176q-38-34 0-92 38 58 0 92Z" fill="#E58FB1"/><path d="M306 178q-56-8-60-66 50 10 60 66Zm4 0q56-8 60-66-50 10-60 66Z" fill="#CB6A95"/>',
  moon: '<path d="M330 76a50 50 0 1 0 26 88 44 44 0 0 1-26-88Z" fill="#FFE9A8"/><circle cx="268" cy="70" r="4" fill="#fff"/><circle cx="362" cy="104" r="5" fill="#fff"/><circle cx="250" cy="180" r="3" fill="#fff"/>',
  sun: '<circle cx="308" cy="128" r="38" fill="#F2BC35"/><path d="M308 68v-14M308 202v-14M248 128h-14M382 128h-14M266 86l-10-10M360 180l-10-10M350 86l10-10M256 180l10-10" stroke="#F2BC35" stroke-width="8" stroke-linecap="round"/>',
  heart:
    '<path d="M308 188c-74-44-62-108-26-108 16 0 24 12 26 20 2-8 10-20 26-20 36 0 48 64-26 108Z" fill="#E2607A"/><path d="M252 134h34l10-24 18 46 12-22h38" stroke="#fff" stroke-width="6" fill="none" stroke-linejoin="round" stroke-linecap="round"/>',
  // Not white: the card's text can reach it.
  phone:
    '<path d="M266 78c-16 44 40 118 90 110l10-26-30-16-14 12c-16-6-28-24-30-38l14-10-10-34Z" fill="#B5DAE0"/><path d="M324 92a36 36 0 0 1 30 34m-26-58a60 60 0 0 1 52 58" stroke="#7FD0DD" stroke-width="8" fill="none" stroke-linecap="round"/>',
  pill: '<g transform="rotate(-38 308 132)"><rect x="242" y="106" width="132" height="52" rx="26" fill="#fff"/><path d="M308 106h40a26 26 0 0 1 0 52h-40Z" fill="#E2607A"/></g><circle cx="352" cy="188" r="15" fill="#F2BC35"/>',
  path: '<path d="M270 240q10-60 44-80t20-44q-4-14-18-22" stroke="#fff" stroke-opacity=".75" stroke-width="16" fill="none" stroke-linecap="round"/><path d="M316 94V44l38 13-38 14" fill="#D6455D" stroke="#113966" stroke-width="4"/>',
};

/**
 * The sky runs from its top colour to its bottom one, and the near hill is painted over the far
 * one. The figure is SVG markup in the coordinates of the figures table, and may be empty for a
 * plain landscape.
 */
type Scene = [file: string, sky: [top: string, bottom: string], hills: [far: string, near: string], figure: string];

/**
 * Figures are centred near x 308, which the drawing below maps to 108 + 0.78 × 308, about 348 of
 * 390, so at the right. The extra shift of carePlanGoal applies before that scaling: 108 + 0.78 ×
 * (308 - 196) is about 195, so its heart stands in the middle instead.
 */
const scenes: Scene[] = [
  ['actionPlanBg', ['#113966', '#2E71C5'], ['#1F5796', '#17447A'], figures.path],
  ['interestsIntro', ['#0B5A6B', '#1F8A9C'], ['#0F6B7C', '#0A4F5E'], figures.sun],
  [
    'carePlanGoal',
    ['#DDE9FD', '#F6F9FF'],
    ['#B5CDF6', '#8FB2EE'],
    `<g transform="translate(-196 -68)">${figures.heart}</g>`,
  ],
  ['cpccCardView', ['#0B5A6B', '#1F8A9C'], ['#0F6B7C', '#0A4F5E'], figures.phone],
  ['cpccCardWithPill', ['#0B5A6B', '#1F8A9C'], ['#0F6B7C', '#0A4F5E'], figures.pill],
  ['dashboardView', ['#17447A', '#2E71C5'], ['#1F5796', '#113966'], figures.heart],
  ['hraQuestionView', ['#113966', '#1F5C8F'], ['#174E80', '#123F6B'], ''],
  ['eatHealthy', ['#E3F4E1', '#FAFDF7'], ['#B9DDB4', '#97C891'], figures.apple],
  ['achieveHealthyWeight', ['#DDF0F4', '#F6FCFD'], ['#A9D6DF', '#7FBFCB'], figures.scale],
  ['getActive', ['#DDE9FD', '#F6F9FF'], ['#B5CDF6', '#8FB2EE'], figures.shoe],
  ['reduceStress', ['#F7E3EC', '#FEF8FB'], ['#EBC3D5', '#DDA4BF'], figures.lotus],
  ['sleepBetter', ['#1C2F5C', '#3E5A96'], ['#2C447A', '#223762'], figures.moon],
  ['increaseEnergy', ['#FFF0D1', '#FFFBF2'], ['#F7D99A', '#EFC674'], figures.sun],
];

// Has to come before the first write. With recursive it also makes missing parents, and doesn't
// fail if the folder is there from an earlier run.
mkdirSync(FOLDER, { recursive: true });
for (const [file, [top, bottom], [far, near], figure] of scenes) {
  // The order of the elements is the depth of the picture: sky, far hill, near hill, figure. Each
  // hill is a curve closed along the lower edge, and its last drop has to make up for the heights
  // before it: the far one ends at 196 - 20 - 28 = 148, and 92 more reach 240. Change a curve and
  // that drop changes with it. The path figure starts at y 240, which maps to about 259, so it
  // runs in from below the edge.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="390" height="240">
    <defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient></defs>
    <rect width="390" height="240" fill="url(#sky)"/>
    <path d="M0 196q90-56 190-20t200-28v92H0Z" fill="${far}"/><path d="M0 222q120-42 220-14t170-20v52H0Z" fill="${near}"/><g transform="translate(108 72) scale(.78)">${figure}</g></svg>`;
  // The zoom renders the vectors at twice their size, so a scene of 390 by 240 becomes a PNG of
  // 780 by 480 with sharp edges rather than enlarged pixels.
  writeFileSync(`${FOLDER}/${file}.png`, new Resvg(drawing, { fitTo: { mode: 'zoom', value: 2 } }).render().asPng());
}

/**
 * Stands apart from the tables since it has neither a landscape nor a sign's measures. The strap
 * is painted before the case, whose disc reaches from y 21 to 59 with its stroke and so hides the
 * strap's inner ends at 26 and 54. The corners around the pale circle stay transparent.
 */
const watch = `<svg xmlns="http://www.w3.org/2000/svg" width="80" height="80"><circle cx="40" cy="40" r="40" fill="#DDE9FD"/>
  <path d="m32 26 2-12h12l2 12m0 28-2 12H34l-2-12" fill="#2E71C5"/><circle cx="40" cy="40" r="17" fill="#fff" stroke="#113966" stroke-width="4"/>
  <path d="M40 31v9l6 4" stroke="#113966" stroke-width="3" fill="none" stroke-linecap="round"/></svg>`;
// Comes out at 160 by 160 pixels, doubled like the other pictures here.
writeFileSync(`${FOLDER}/watchInCircle.png`, new Resvg(watch, { fitTo: { mode: 'zoom', value: 2 } }).render().asPng());

/**
 * Builds an entry for the table of pieces: a round ground with a figure over it, on 100 by 100.
 * The radius of 48 leaves a transparent rim of 2, and a figure has to be drawn around the centre
 * at 50, 50, because nothing moves or scales it.
 */
const sign = (ground: string, figure: string): [number, number, string] => [
  100,
  100,
  `<circle cx="50" cy="50" r="48" fill="${ground}"/>${figure}`,
];
/**
 * Two signs share this, one on a pale ground and one on a dark one. The ribbon comes last, so that
 * it lies over the white box and lid.
 */
const gift =
  '<path d="M26 46h48v30H26ZM22 36h56v12H22Z" fill="#fff"/><path d="M46 36h8v40h-8ZM50 36c-16-2-18-18-8-18 6 0 8 8 8 18 0-10 2-18 8-18 10 0 8 16-8 18Z" fill="#D6455D"/>';
/**
 * The tails of the ribbon start at y 60 and are painted first, so the disc, which reaches 70 with
 * its stroke, covers their upper ends. The star has to stay last to be seen on it.
 */
const medal =
  '<path d="M34 60 26 86l12-5 12 6 12-6 12 5-8-26Z" fill="#D6455D"/><circle cx="50" cy="42" r="26" fill="#F2BC35" stroke="#fff" stroke-width="4"/><path d="m50 27 5 10 11 1.500-8 8 2 11-10-5-10 5 2-11-8-8 11-1.500Z" fill="#fff"/>';
/**
 * The stroke has the same green as the ground of earnRewards, so the sign looks cut out of the
 * white coin. If one colour changes, the other should follow.
 */
const dollar =
  '<circle cx="50" cy="50" r="28" fill="#fff"/><path d="M59 41c-3-6-18-6-18 2 0 9 19 5 19 15 0 8-16 8-20 1M50 31v38" stroke="#2F8F4E" stroke-width="5" fill="none" stroke-linecap="round"/>';

/** Smaller pictures, by file: their size, and what is drawn. */
const pieces: Record<string, [width: number, height: number, drawing: string]> = {
  badges: sign('#2453A6', medal),
  benefitsRewards: sign('#DDE9FD', gift),
  challenges: sign(
    '#CB6A95',
    '<path d="M34 22v58" stroke="#fff" stroke-width="6" stroke-linecap="round"/><path d="M36 24h36l-9 13 9 13H36Z" fill="#fff"/>',
  ),
  collectRewards: sign(
    '#7B4FA3',
    '<path d="m50 20 8.500 18.500 20 2.500-14.500 14 3.500 20L50 65.500 32.500 75 36 55 21.500 41l20-2.500Z" fill="#FFE9A8"/>',
  ),
  earnRewards: sign('#2F8F4E', dollar),
  myRewards: sign('#1F6F8B', gift),
  redeemRewards: sign(
    '#D9822B',
    '<path d="M24 34h8l7 30h30l7-22H36" stroke="#fff" stroke-width="6" fill="none" stroke-linecap="round" stroke-linejoin="round"/><circle cx="43" cy="74" r="5" fill="#fff"/><circle cx="65" cy="74" r="5" fill="#fff"/>',
  ),
  rewardsBadge: sign('#113966', medal),
  backArrow: [
    24,
    24,
    '<path d="M20 12H5m7-7-7 7 7 7" stroke="#fff" stroke-width="2" fill="none" stroke-linecap="round"/>',
  ],
  consultation: [
    94,
    94,
    `<rect width="94" height="94" fill="#0B5A6B"/><g transform="translate(-109 -26) scale(.5)">${figures.pill}</g>`,
  ],
  fullStar: [
    44,
    44,
    '<path d="m22 4 5.6 12 13 1.6-9.6 9 2.6 13L22 33l-11.6 6.6 2.6-13-9.6-9 13-1.600Z" fill="#F2BC35"/>',
  ],
  hollowStar: [
    44,
    44,
    '<path d="m22 5 5.3 11.5 12.4 1.5-9.2 8.6 2.5 12.400L22 32.6 11 39l2.5-12.400L4.3 18l12.4-1.500Z" fill="#fff" stroke="#6D6D6D" stroke-width="2" stroke-linejoin="round"/>',
  ],
  missingImagebackground: [
    390,
    220,
    '<rect width="390" height="220" fill="#DDE9FD"/><path d="m0 190 110-80 80 56 70-44 130 84v14H0Z" fill="#B5CDF6"/><circle cx="290" cy="62" r="24" fill="#fff"/>',
  ],
  nutritionTrackerCardBackground: [
    390,
    180,
    '<rect width="390" height="180" fill="#1B5E3A"/><circle cx="350" cy="20" r="90" fill="#227548"/><circle cx="30" cy="180" r="70" fill="#227548"/>',
  ],
};
for (const [file, [width, height, drawing]] of Object.entries(pieces)) {
  // Nothing is moved or scaled here, so a drawing has to fit its own width and height, and
  // whatever lies beyond them is cut off. That is why consultation brings a transform of its own:
  // it halves the pill and takes its centre from 308, 132 to 45, 40, near the middle of 94 by 94.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawing}</svg>`;
  // The sizes in the table are half of those in the file: a star of 44 by 44 gives 88 by 88
  // pixels.
  writeFileSync(`${FOLDER}/${file}.png`, new Resvg(svg, { fitTo: { mode: 'zoom', value: 2 } }).render().asPng());
}
