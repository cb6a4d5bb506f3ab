/*
 * Gathers the gallery's pages into one record from page name to component, adding the groups that
 * the microapps and the wellness area build for themselves.
 */
import { microappPages } from '../microapps';
import { wellnessPages } from '../wellness';
import { Actions } from './Actions';
import { Brands } from './Brands';
import { Cards } from './Cards';
import { Choices } from './Choices';
import { Content } from './Content';
import { Dates } from './Dates';
import { Disclosure } from './Disclosure';
import { Display } from './Display';
import { Feedback } from './Feedback';
import { Form } from './Form';
import { Media } from './Media';
import { Modals } from './Modals';
import { Questionnaire } from './Questionnaire';
import type { GalleryPage } from './types';
import { Typography } from './Typography';

/**
 * The spreads come last, so a group's page would replace an earlier one of the same name. Wellness
 * names start with "wellness ", which keeps "wellness cards" apart from "cards".
 */
export const pages: Record<string, GalleryPage> = {
  typography: Typography,
  actions: Actions,
  cards: Cards,
  form: Form,
  questionnaire: Questionnaire,
  disclosure: Disclosure,
  choices: Choices,
  content: Content,
  dates: Dates,
  display: Display,
  feedback: Feedback,
  media: Media,
  modals: Modals,
  brands: Brands,
  ...microappPages,
  ...wellnessPages,
};
