import { FACES, type LoadFontFaces } from './faces';

const PRELOAD_DELAY_MS = 2000;

const loadAll = (fonts: FontFace[]) => Promise.allSettled(fonts.map((font) => font.load()));

// A browser fetches a registered font as soon as a text needs it. Here a font file's module is its address.
export const loadFontFaces: LoadFontFaces = async (facesByName, first) => {
  const fonts = Object.entries(facesByName).map(([name, face]) => new FontFace(name, `url("${FACES[face]}")`));
  for (const font of fonts) document.fonts.add(font);
  await loadAll(fonts.filter(({ family }) => first.includes(family)));
  setTimeout(() => void loadAll(fonts), PRELOAD_DELAY_MS);
};
