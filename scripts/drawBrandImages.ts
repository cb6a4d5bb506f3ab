// Draws the app icon and every logo and header picture from the tables below: `npx tsx scripts/drawBrandImages.ts`.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import { Resvg } from '@resvg/resvg-js';

/**
 * Relative, like the folders that are written to, so the script has to run from the directory that
 * holds `node_modules` and `src`.
 */
const COMFORTAA = 'node_modules/@expo-google-fonts/comfortaa';
/**
 * System fonts stay out, so that the pictures do not depend on the machine. The two files are the
 * weights that the logos ask for: 700 for the name and 500 for the qualifier.
 */
const font = {
  loadSystemFonts: false,
  fontFiles: [`${COMFORTAA}/700Bold/Comfortaa_700Bold.ttf`, `${COMFORTAA}/500Medium/Comfortaa_500Medium.ttf`],
};

/** Each mark is a white figure on a rounded tile of 40 by 40. */
const marks = {
  arch: '<path d="M10 30V21a10 10 0 0 1 20 0v9M17 30v-8a3 3 0 0 1 6 0v8"/>',
  heart: '<path d="M20 30c-7-5-11-9-11-13.5a5.7 5.7 0 0 1 11-2 5.7 5.7 0 0 1 11 2C31 21 27 25 20 30Z"/>',
  leaf: '<path d="M11 29c0-12 6-18 18-18 0 12-6 18-18 18Zm0 0 10-10"/>',
  peak: '<path d="m8 28 9-16 6 10 3-4 6 10Z"/>',
  pulse: '<path d="M8 21h6l4-10 5 18 3-8h6"/>',
  ring: '<circle cx="16" cy="20" r="7"/><circle cx="24" cy="20" r="7"/>',
  sun: '<path d="M9 27h22M13 27a7 7 0 0 1 14 0M20 11v3M9.5 16l2 2M30.5 16l-2 2"/>',
  wave: '<path d="M9 16q5.5-5 11 0t11 0M9 25q5.5-5 11 0t11 0"/>',
};

type Palette = [tile: string, text: string];
/**
 * `keyof typeof marks` has the compiler refuse a mark that is not in the table. The file is given
 * without its ending and relative to `src/context`.
 */
type Logo = [file: string, mark: keyof typeof marks, palette: Palette, name: string, qualifier?: string];

/**
 * Its tile color is also the ground of the app icon.
 */
const blue: Palette = ['#286CE2', '#003389'];
const medicaidBlue: Palette = ['#0079C2', '#002E58'];
const arvelle: Palette = ['#007EA8', '#003359'];

const logos: Logo[] = [
  ['shared/images/tavrinLogo', 'pulse', blue, 'Tavrin', 'Health'],
  ['shared/images/melvaneLogo', 'wave', ['#2E5CC0', '#1A3673'], 'Melvane'],
  ['commercial/images/brevantTarnelLogo', 'arch', blue, 'Brevant', 'Tarnel'],
  ['commercial/images/brevantTarnelRoskenLogo', 'arch', blue, 'Brevant', 'Tarnel Rosken'],
  ['commercial/images/kansasCityLogo', 'peak', blue, 'Tarnel Rosken', 'Kansas City'],
  ['commercial/images/kansasLogo', 'peak', blue, 'Tarnel Rosken', 'Kansas'],
  ['commercial/images/northCarolinaLogo', 'peak', blue, 'Tarnel Rosken', 'North Carolina'],
  ['commercial/images/voskMedicareLogo', 'sun', blue, 'Vosk', 'Medicare Advantage'],
  ['commercial/images/voskRxLogo', 'sun', blue, 'Vosk', 'RX'],
  ['commercial/images/quillonTarnelLogo', 'ring', blue, 'Quillon', 'Tarnel'],
  ['commercial/images/quillonTarnelRoskenLogo', 'ring', blue, 'Quillon', 'Tarnel Rosken'],
  ['commercial/images/arvelleLogo', 'leaf', blue, 'Arvelle'],
  ['commercial/images/arvelleKansasLogo', 'leaf', blue, 'Arvelle', 'Kansas'],
  ['commercial/images/arvelleMissouriLogo', 'leaf', blue, 'Arvelle', 'Missouri'],
  ['commercial/images/plimsaLogo', 'sun', blue, 'Plimsa', 'Healthcare'],
  ['commercial/images/dovrelLogo', 'heart', blue, 'Dovrel'],
  ['commercial/images/dovrelQjvLogo', 'heart', blue, 'Dovrel', 'QJV'],
  ['commercial/images/xolmirLogo', 'ring', blue, 'Xolmir'],
  ['commercial/images/zentrovaLogo', 'peak', blue, 'Zentrova'],
  ['tolva/images/brevantMedicaid/logo', 'arch', medicaidBlue, 'Brevant', 'Medicaid'],
  ['tolva/images/brevantMedicaid/california/logo', 'arch', medicaidBlue, 'Brevant', 'California'],
  ['tolva/images/arvelle/logo', 'leaf', arvelle, 'Arvelle'],
  ['tolva/images/arvelle/northCarolina/logo', 'leaf', ['#007EA8', '#005172'], 'Arvelle', 'North Carolina'],
  ['tolva/images/brisel/logo', 'heart', ['#D1202F', '#AC202B'], 'Brisel', 'Health Alliance'],
  ['tolva/images/plimsa/logo', 'sun', ['#009EB9', '#002D74'], 'Plimsa', 'Florida'],
  ['tolva/images/zentrova/logo', 'peak', ['#007EB3', '#004B6B'], 'Zentrova'],
  ['tolva/images/serrant/logo', 'wave', ['#0084D4', '#084266'], 'Serrant', 'Western New York'],
];

// Header pictures are see-through, so that one picture suits every brand color under it.
const patterns = {
  circles: '<circle cx="372" cy="14" r="84"/><circle cx="300" cy="128" r="62"/><circle cx="392" cy="104" r="44"/>',
  hills: '<path d="M150 120 290 30l60 50 40-34v74Z"/><path d="m230 120 110-62 50 30v32Z"/>',
  waves: '<path d="M90 120c90 0 130-84 300-70v70Z"/><path d="M190 120c70-4 110-110 200-116v116Z"/>',
};

const headers: [file: string, pattern: keyof typeof patterns][] = [
  ['commercial/images/header', 'circles'],
  ['commercial/images/melvaneHeader', 'waves'],
  ['tolva/images/header', 'circles'],
  ['tolva/images/brevantMedicaid/california/header', 'hills'],
  ['tolva/images/brisel/header', 'waves'],
];

/**
 * Set on a group and inherited by the paths in it, so the marks carry no style of their own.
 */
const stroke = 'fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"';

function svg(width: number, height: number, body: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${body}</svg>`;
}

/**
 * `zoom` turns drawing units into pixels: a height of 40 at 2.5 gives 100. Missing folders are
 * made, and an existing picture is overwritten.
 */
function save(file: string, drawing: string, zoom: number, folder = 'src/context'): void {
  const path = join(folder, `${file}.png`);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, new Resvg(drawing, { font, fitTo: { mode: 'zoom', value: zoom } }).render().asPng());
}

for (const [file, mark, [tile, text], name, qualifier] of logos) {
  // The text starts at 50, ten units after the tile. `dx` makes the gap before the qualifier, as
  // no blank stands between the two.
  const body = `<rect width="40" height="40" rx="11" fill="${tile}"/><g ${stroke}>${marks[mark]}</g>
    <text x="50" y="30" font-family="Comfortaa" font-size="28" font-weight="700" fill="${text}">${name}${
      qualifier ? `<tspan dx="9" font-weight="500">${qualifier}</tspan>` : ''
    }</text>`;
  // The width of a text is known only once it is laid out, so the logo is first set on a canvas of
  // 1000 and measured. The tile begins at 0, so the width of the box is also its right edge: 203.4
  // becomes 204 and, with 2 to spare, 206, which makes 515 pixels.
  const box = new Resvg(svg(1000, 40, body), { font }).getBBox();
  save(file, svg(Math.ceil(box?.width ?? 0) + 2, 40, body), 2.5);
}

// The mark alone keeps clear of the edges, which Android masks.
const pulse = (size: number) =>
  `<g ${stroke} transform="translate(20 20) scale(${size}) translate(-20 -20)">${marks.pulse}</g>`;
// 40 units at 25.6 make 1024 pixels. Unlike the tile of a logo, the ground has square corners and
// fills the picture.
save('icon', svg(40, 40, `<rect width="40" height="40" fill="${blue[0]}"/>${pulse(1)}`), 25.6, 'assets');
// There is no ground here, so all but the mark is transparent. Scaled by 0.75 around the center at
// 20, its path from 8 to 32 shrinks to 11 to 29.
save('icon-mark', svg(40, 40, pulse(0.75)), 25.6, 'assets');

for (const [file, pattern] of headers) {
  // A rectangle without a fill is black, so this darkens the color under the picture a little.
  const shade = '<rect width="390" height="120" opacity=".14"/>';
  // `fill-opacity` applies to each shape, not to the group as a whole, so the white is stronger
  // where two circles overlap: 1 - 0.93 × 0.93, about 13.5 percent instead of 7.
  save(file, svg(390, 120, `${shade}<g fill="#fff" fill-opacity=".07">${patterns[pattern]}</g>`), 3);
}

// The arrow is thinner than the marks. The replacement looks for the text `"3"`, so if the width
// in `stroke` changes, this has to change with it, or the arrow takes the new width.
save('shared/images/longLeftArrow', svg(24, 24, `<path d="M22 12H2m7-7-7 7 7 7" ${stroke.replace('"3"', '"2"')}/>`), 4);

// Later shapes cover earlier ones: the background, the circle and the hills come first, then the
// three houses, and the white doors and windows last, or the houses would hide them.
save(
  'tolva/images/brisel/communityResources',
  svg(
    390,
    240,
    `<rect width="390" height="240" fill="#FBEDEE"/><circle cx="310" cy="66" r="34" fill="#F4CBCE"/>
    <path d="M0 200q100-50 200-14t190-16v70H0Z" fill="#F4CBCE"/>
    <path d="M70 206v-52l34-28 34 28v52Z" fill="#D1202F"/><path d="M152 206v-92h62v92Z" fill="#AC202B"/>
    <path d="M228 206v-40l28-24 28 24v40Z" fill="#D1202F"/>
    <path d="M96 206v-28h16v28ZM166 130h12v14h-12Zm22 0h12v14h-12Zm-22 28h12v14h-12Zm22 0h12v14h-12Zm61 16h14v14h-14Z" fill="#fff"/>`,
  ),
  3,
);
