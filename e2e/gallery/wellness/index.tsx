import { TavrinComponents } from '@components';

import type { GalleryPage } from '../pages/types';
import { Buttons, Type } from './Basics';
import { Cards } from './Cards';
import { Overlays } from './Overlays';

const pages = { type: Type, buttons: Buttons, cards: Cards, overlays: Overlays };

TavrinComponents.initialize({ colorOverrides: {} });

/** The wellness area's kit. */
export const wellnessPages = Object.fromEntries(
  Object.entries(pages).map(([name, Page]): [string, GalleryPage] => [`wellness ${name}`, Page]),
);
