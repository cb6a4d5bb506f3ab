import type { GalleryPage } from '../pages/types';
import { Buttons, Type } from './Basics';
import { Cards } from './Cards';
import { MicroappKit } from './MicroappKit';

const pages = { type: Type, buttons: Buttons, cards: Cards };

/** The micro apps' kit, each page in its own theme. */
export const microappPages = Object.fromEntries(
  Object.entries(pages).map(([name, Page]): [string, GalleryPage] => [
    `micro ${name}`,
    (props) => (
      <MicroappKit>
        <Page {...props} />
      </MicroappKit>
    ),
  ]),
);
