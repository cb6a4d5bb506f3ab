import { FACES, type LoadFontFaces } from './faces';

const PRELOAD_DELAY_MS = 2000;

/** The page itself starts to load the login screen's faces, so that they are decoded by the time the scripts have run. */
const startedByPage = new Map<string, FontFace>(Object.entries(Reflect.get(globalThis, '__fontFaces') ?? {}));

function toFontFace(name: string, address: string): FontFace {
  const started = startedByPage.get(address);
  // A face has one name, so the next name of this file takes a new one.
  startedByPage.delete(address);
  return started ? Object.assign(started, { family: name }) : new FontFace(name, `url("${address}")`);
}

const loadAll = (fonts: FontFace[]) => Promise.allSettled(fonts.map((font) => font.load()));

// A browser fetches a registered font as soon as a text needs it. Here a font file's module is its address.
export const loadFontFaces: LoadFontFaces = async (facesByName, first) => {
  const names = [...first, ...Object.keys(facesByName).filter((name) => !first.includes(name))];
  const fonts = names.flatMap((name) => {
    const face = facesByName[name];
    return face ? toFontFace(name, String(FACES[face])) : [];
  });
  for (const font of fonts) document.fonts.add(font);
  await loadAll(fonts.slice(0, first.length));
  setTimeout(() => void loadAll(fonts), PRELOAD_DELAY_MS);
};
