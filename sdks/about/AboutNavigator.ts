/*
 * Declares the About feature's screens as one stack, with the component and the header title of
 * each route. Most titles are read from the feature's content in the context. The webview gets its
 * title from whoever opens it, through the route's parameters, and the content renderer, which
 * shows many sections, finds one by the section's key.
 */
import { findPageTitle } from '@core/content';
import { createFeatureStack } from '@core/navigation';

import { type AboutContextValue, useAboutContextOnly } from './AboutContext';
import { type AboutParamList, Screen } from './contract';
import { AboutContentRenderer } from './screens/AboutContentRenderer/AboutContentRenderer';
import { AboutLanding } from './screens/AboutLanding/AboutLanding';
import { AboutPrivacy } from './screens/AboutPrivacy/AboutPrivacy';
import { AboutWebview } from './screens/AboutWebview/AboutWebview';
import { FaqLanding } from './screens/FaqLanding/FaqLanding';
import { RebrandFaqLanding } from './screens/RebrandFaqLanding/RebrandFaqLanding';

/**
 * The table is keyed by section, not by menu row, and the two differ: the section `termsOfUse`
 * takes the row `legal`, and `nonDiscrimination` takes `nondiscrimination`. If findPageTitle
 * yields nothing for a key, the landing page's header stands in.
 */
function sectionTitle({ aboutContent, content }: AboutContextValue, key: string) {
  const rows = content.aboutLanding.menuScreens;
  const titles = {
    aboutUs: rows.aboutUs,
    accessibility: rows.accessibility,
    nonDiscrimination: rows.nondiscrimination,
    privacyPolicy: content.privacyPolicy.title,
    tavrinFaq: content.faqLanding.header,
    termsOfUse: rows.legal,
    videoChatFrequentQuestions: content.faqLanding.header,
  };
  return findPageTitle(aboutContent, titles, key) ?? content.aboutLanding.header;
}

export const AboutNavigator = createFeatureStack<AboutContextValue, AboutParamList>(useAboutContextOnly, {
  [Screen.ABOUT_LANDING]: { getComponent: () => AboutLanding, title: ({ content }) => content.aboutLanding.header },
  [Screen.ABOUT_PRIVACY]: { getComponent: () => AboutPrivacy, title: ({ content }) => content.privacyPolicy.title },
  [Screen.ABOUT_WEBVIEW]: { getComponent: () => AboutWebview, title: (_, { params }) => params.title },
  [Screen.CONTENT_RENDERER]: {
    getComponent: () => AboutContentRenderer,
    title: (context, { params }) => sectionTitle(context, params.key),
  },
  [Screen.FAQ_LANDING]: { getComponent: () => FaqLanding, title: ({ content }) => content.faqLanding.header },
  [Screen.REBRAND_FAQ]: { getComponent: () => RebrandFaqLanding, title: ({ content }) => content.faqLanding.header },
});
