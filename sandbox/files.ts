import { createRequire } from 'node:module';

import { Resvg } from '@resvg/resvg-js';
import { PDFDocument, rgb, StandardFonts } from 'pdf-lib';

interface DocumentText {
  title: string;
  lines: string[];
  /** A PNG, shown below them. */
  picture?: Buffer;
}

const MARGIN = 56;
const LINE_HEIGHT = 18;
const PICTURE_WIDTH = 320;

/** A real PDF with a heading and a paragraph for each line. */
export async function makePdf({ title, lines, picture }: DocumentText): Promise<Buffer<ArrayBuffer>> {
  const document = await PDFDocument.create();
  document.setTitle(title);
  const [font, bold] = await Promise.all([
    document.embedFont(StandardFonts.Helvetica),
    document.embedFont(StandardFonts.HelveticaBold),
  ]);
  const drawable = new Set(font.getCharacterSet());
  const clean = (text: string) => text.replace(/./gsu, (sign) => (drawable.has(sign.codePointAt(0) ?? 0) ? sign : ' '));

  let page = document.addPage([612, 792]);
  const maxWidth = page.getWidth() - 2 * MARGIN;
  page.drawRectangle({ x: 0, y: 692, width: 612, height: 100, color: rgb(0.08, 0.33, 0.6) });
  page.drawText(clean(title), { x: MARGIN, y: 742, size: 18, font: bold, color: rgb(1, 1, 1), maxWidth });

  let y = 650;
  for (const line of lines.map(clean)) {
    if (y < 2 * MARGIN) [page, y] = [document.addPage([612, 792]), 792 - MARGIN];
    page.drawText(line, { x: MARGIN, y, size: 12, font, maxWidth, lineHeight: LINE_HEIGHT });
    y -= LINE_HEIGHT * (Math.ceil(font.widthOfTextAtSize(line, 12) / maxWidth) + 0.5);
  }
  if (picture) {
    const image = await document.embedPng(picture);
    const height = (image.height * PICTURE_WIDTH) / image.width;
    page.drawImage(image, { x: MARGIN, y: y - height, width: PICTURE_WIDTH, height });
  }
  return Buffer.from(await document.save());
}

export async function pdfResponse(text: DocumentText): Promise<Response> {
  return new Response(await makePdf(text), { headers: { 'content-type': 'application/pdf' } });
}

const resolve = createRequire(__filename).resolve;
export const getFontFile = (weight: string) => resolve(`@expo-google-fonts/roboto/${weight}/Roboto_${weight}.ttf`);
const fontFiles = ['400Regular', '700Bold'].map(getFontFile);

/** Draws SVG markup as a PNG, with its text in Roboto. */
export function makePng(svg: string): Buffer {
  return new Resvg(svg, { font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Roboto' } }).render().asPng();
}
