import { files } from '../files';
import { links } from '../links';
import type { PassSheet } from './types';

// iOS shows its add-pass sheet for a pass that is previewed or opened, so no native module is needed.
export const passSheet: PassSheet = {
  fromUrl: (url) => links.open(url),
  fromFile: (path) => files.open(path, 'application/vnd.apple.pkpass'),
};
