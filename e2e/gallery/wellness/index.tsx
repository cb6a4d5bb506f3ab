/*
 * Collects the wellness pages and prefixes their names, so "type" becomes "wellness type" in the
 * gallery. The journeys find the tabs by that prefix.
 */
import { TavrinComponents } from '@components';

import type { GalleryPage } from '../pages/types';
import { Buttons, Type } from './Basics';
import { Cards, Illustrations } from './Cards';
import { Choices, Fields } from './Choices';
import { Media } from './Media';
import { Charts, Lists, Notices } from './Notices';
import { Overlays } from './Overlays';

const pages = {
  type: Type,
  buttons: Buttons,
  cards: Cards,
  illustrations: Illustrations,
  media: Media,
  choices: Choices,
  fields: Fields,
  lists: Lists,
  notices: Notices,
  charts: Charts,
  overlays: Overlays,
};

// Runs once on import, after the page modules have loaded and before a page renders.
TavrinComponents.initialize({ colorOverrides: {} });

/** The wellness area's kit. */
export const wellnessPages = Object.fromEntries(
  Object.entries(pages).map(([name, Page]): [string, GalleryPage] => [`wellness ${name}`, Page]),
);
