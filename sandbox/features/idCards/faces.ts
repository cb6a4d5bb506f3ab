/*
 * Draws the two faces of a card as SVG and turns them into PNG pictures. Small helpers build the
 * markup, draw renders it and remembers the result, and drawFaces lays out front and back from the
 * member, the plan and the brand. drawBothFaces places those two pictures in a taller one.
 */
import type { Call } from '../../backend/Call';
import { makePng } from '../../files';
import { fullName } from '../../members';
import { brandOf } from './brand';
import { type DemoCard, RX } from './cards';

/**
 * Names and plan names may hold signs that would break the SVG, so an ampersand becomes the
 * numeric entity 38. One pass over the text keeps the new ampersands from being replaced again.
 */
const escape = (value: string) => value.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * Only value is escaped; attributes goes into the tag as it is and must be well-formed markup.
 */
const text = (x: number, y: number, size: number, value: string, attributes = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" ${attributes}>${escape(value)}</text>`;

/**
 * The value's baseline lies 38 below the label's, so a field at y 440 reaches down to 478 on a
 * face 540 high.
 */
const field = (x: number, y: number, label: string, value: string) =>
  text(x, y, 23, label, 'fill="#56616f"') + text(x, y + 38, 32, value, 'font-weight="700"');

// Drawing takes longer than all the rest of an answer, and families share the back of their cards.
const drawings = new Map<string, string>();

/**
 * The whole markup is the key, so a change of name, language, year or color leads to a new drawing
 * and no entry goes stale. Entries stay for the life of the process.
 */
function draw(shapes: string[]): string {
  const markup = `<svg xmlns="http://www.w3.org/2000/svg" width="856" height="540" fill="#16202c">
      <rect width="856" height="540" fill="#fff"/>${shapes.join('')}
    </svg>`;
  const drawing = drawings.get(markup) ?? makePng(markup).toString('base64');
  drawings.set(markup, drawing);
  return drawing;
}

/** Both faces of the card of the person asked for, as base64. */
export function drawFaces(
  { account, person, say }: Pick<Call, 'account' | 'person' | 'say'>,
  { kind, planName, year }: DemoCard,
) {
  const brand = brandOf(account);
  // A dental card changes the color of the bands but keeps the brand's name.
  const color = kind === 'dental' ? '#0b6b63' : brand.color;
  const details =
    kind === 'dental'
      ? [
          field(44, 440, say('Cleanings', 'Limpiezas'), '$0'),
          field(330, 440, say('Yearly maximum', 'Máximo anual'), '$1,500'),
        ]
      : [field(44, 440, 'RxBIN', RX.bin), field(330, 440, 'RxPCN', RX.pcn), field(590, 440, 'RxGRP', RX.group)];

  // A brand name of more than 16 characters is set smaller, to leave room for the plan name that
  // ends at the right edge.
  const front = draw([
    `<rect width="856" height="130" fill="${color}"/>`,
    text(44, 80, brand.name.length > 16 ? 34 : 42, brand.name, 'fill="#fff" font-weight="700"'),
    text(812, 78, 28, planName, 'fill="#fff" text-anchor="end"'),
    text(44, 215, 48, fullName(person), 'font-weight="700"'),
    field(44, 290, say('Member ID', 'ID de miembro'), person.hcid),
    field(330, 290, say('Group', 'Grupo'), account.groupId),
    field(590, 290, say('Effective', 'Vigencia'), `01/01/${year}`),
    '<rect x="44" y="380" width="768" height="2" fill="#d5dbe3"/>',
    ...details,
  ]);
  // Nothing here depends on the person or the year. Adding either would give each member a
  // separate back and undo the sharing in drawings.
  const back = draw([
    `<rect y="40" width="856" height="70" fill="${color}"/>`,
    field(44, 180, say('Member Services', 'Servicios para Miembros'), '1-800-555-0100'),
    field(470, 180, say('24/7 nurse line', 'Enfermería 24/7'), '1-800-555-0124'),
    field(44, 290, say('Provider Services', 'Servicios para Proveedores'), '1-800-555-0155'),
    field(470, 290, 'TTY', '711'),
    '<rect x="44" y="380" width="768" height="2" fill="#d5dbe3"/>',
    text(
      44,
      435,
      25,
      say(
        'In an emergency, call 911 or go to the nearest hospital.',
        'En una emergencia, llame al 911 o vaya al hospital más cercano.',
      ),
    ),
    text(
      44,
      480,
      25,
      say(
        'Send claims to P.O. Box 4100, Dayton, OH 45401.',
        'Envíe las reclamaciones a P.O. Box 4100, Dayton, OH 45401.',
      ),
    ),
  ]);
  return { back, front };
}

/** One above the other in one picture, for a card that leaves the app. */
export function drawBothFaces(...about: Parameters<typeof drawFaces>): Buffer {
  const { back, front } = drawFaces(...about);
  // The second face starts at 570, which leaves a gap of 30 under the first; 570 + 540 gives the
  // full height of 1110.
  const faces = [front, back].map(
    (face, index) => `<image width="856" height="540" y="${index * 570}" href="data:image/png;base64,${face}"/>`,
  );
  // The faces come from the remembered drawings, but this joined picture is rendered anew on each
  // call.
  return makePng(`<svg xmlns="http://www.w3.org/2000/svg" width="856" height="1110">${faces.join('')}</svg>`);
}
