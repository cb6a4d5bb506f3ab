import { loadAsync } from 'expo-font';

import { FACES, type LoadFontFaces } from './faces';

export type { FontFace } from './faces';

// A phone does not redraw a text when its font arrives, so it waits for all of them.
export const loadFontFaces: LoadFontFaces = async (facesByName) => {
  const sources = Object.entries(facesByName).map(([name, face]) => [name, FACES[face]]);
  await loadAsync(Object.fromEntries(sources)).catch(() => undefined);
};
