/*
 * Describes the screens for explanations of benefits: a landing page, a list per kind of benefit,
 * and two for emailing. The list entries come from one helper and differ in their title, except
 * for pharmacy, which also swaps the component.
 */
import type { ClaimsContextValue } from '../ClaimsContext';
import { EmailDocuments } from '../screens/EmailDocuments/EmailDocuments';
import { EmailEob } from '../screens/EmailEob/EmailEob';
import { EobLanding } from '../screens/EobLanding/EobLanding';
import { EobsSummary } from '../screens/EobsSummary/EobsSummary';
import { EobsSummaryWebView } from '../screens/EobsSummary/EobsSummaryWebView';
import { Screen } from './routes';
import type { ClaimsScreens } from './types';

/**
 * The title is taken from the landing page card, so a list and the card share one text. An unknown
 * card name fails to compile.
 */
const eobList = (card: keyof ClaimsContextValue['content']['eobLandingPage']['cards']) => ({
  getComponent: () => EobsSummary,
  title: ({ content }: ClaimsContextValue) => content.eobLandingPage.cards[card].title,
});

/**
 * For pharmacy, `getComponent` must follow the spread, or the helper's `EobsSummary` would replace
 * the web view.
 */
export const eobScreens = {
  [Screen.EOB_LANDING]: { getComponent: () => EobLanding, title: ({ content }) => content.eobLandingPage.title },
  [Screen.EOB_MEDICAL]: eobList('EOB_MEDICAL'),
  [Screen.EOB_DENTAL]: eobList('EOB_DENTAL'),
  [Screen.EOB_VISION]: eobList('EOB_VISION'),
  [Screen.EOB_CHIROPRACTIC]: eobList('EOB_CHIROPRACTIC'),
  [Screen.EOB_MEDICARE_PHARMACY]: { ...eobList('EOB_PHARMACY'), getComponent: () => EobsSummaryWebView },
  [Screen.EMAIL_EOB]: { getComponent: () => EmailEob, title: ({ content }) => content.emailEob.title },
  [Screen.EMAIL_DOCUMENTS]: { getComponent: () => EmailDocuments, title: ({ content }) => content.emailDocument.title },
} satisfies ClaimsScreens;
