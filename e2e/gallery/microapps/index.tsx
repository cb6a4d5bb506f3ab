/*
 * Collects the micro app pages into one record for the gallery, each wrapped in MicroappKit and
 * stored under its short name with 'micro ' in front.
 */
import type { GalleryPage } from '../pages/types';
import { Buttons, Type } from './Basics';
import { Cards } from './Cards';
import { Feedback, Overlays } from './Feedback';
import { Form, Steps } from './Forms';
import { MicroappKit } from './MicroappKit';
import { Content, Filter, Navigation } from './Navigation';

/**
 * The keys become page names such as 'micro form', which the browser tests open, so renaming one
 * affects them too.
 */
const pages = {
  type: Type,
  buttons: Buttons,
  cards: Cards,
  form: Form,
  steps: Steps,
  filter: Filter,
  feedback: Feedback,
  overlays: Overlays,
  navigation: Navigation,
  content: Content,
};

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
