import { Actions } from './Actions';
import { Brands } from './Brands';
import { Cards } from './Cards';
import { Disclosure } from './Disclosure';
import { Form } from './Form';
import type { GalleryPage } from './types';
import { Typography } from './Typography';

export const pages: Record<string, GalleryPage> = {
  typography: Typography,
  actions: Actions,
  cards: Cards,
  form: Form,
  disclosure: Disclosure,
  brands: Brands,
};
