/*
 * Maps each signed-out screen to its component and its header. The stack reads the context through
 * useColdStateContextOnly, and the titles are functions of that context, so they come from the
 * current content and not from fixed strings. Most titles reuse the menu's own labels, which means
 * that rewording a menu entry rewords the header of its screen as well.
 */
import { findPageTitle } from '@core/content';
import { createFeatureStack } from '@core/navigation';

import { type ColdStateContextValue, useColdStateContextOnly } from './ColdStateContext';
import { type ColdStateParamList, Screen } from './contract';
import { AppLanguage } from './screens/AppLanguage/AppLanguage';
import { AppUnavailable } from './screens/AppUnavailable/AppUnavailable';
import { ChangeMember } from './screens/ChangeMember/ChangeMember';
import { ContactTechnicalSupport } from './screens/ContactTechnicalSupport/ContactTechnicalSupport';
import { ContentPage } from './screens/ContentPage/ContentPage';
import { FindDoctor } from './screens/FindDoctor/FindDoctor';
import { Nondiscrimination, PrivacyPolicy, TermsOfUse } from './screens/LegalPages/LegalPages';
import { MenuLanding } from './screens/MenuLanding/MenuLanding';

/**
 * Shortcuts to two groups of menu labels; they take the whole context so that a title function can
 * pass on what it was given.
 */
const support = ({ content }: ColdStateContextValue) => content.menuLanding.sections.support.menuScreens;
const about = ({ content }: ColdStateContextValue) => content.menuLanding.sections.about.menuScreens;

/**
 * Screens with the header 'none' get no title here; MenuLanding is one of them.
 */
export const ColdStateNavigator = createFeatureStack<ColdStateContextValue, ColdStateParamList>(
  useColdStateContextOnly,
  {
    [Screen.APP_UNAVAILABLE]: { getComponent: () => AppUnavailable, header: 'none' },
    [Screen.APP_LANGUAGE]: { getComponent: () => AppLanguage, title: (context) => support(context).appLanguage },
    [Screen.CHANGE_MEMBER]: { getComponent: () => ChangeMember, header: 'none' },
    [Screen.COLD_MENU]: { getComponent: () => MenuLanding, header: 'none' },
    [Screen.CONTACT_TECHNICAL_SUPPORT]: {
      getComponent: () => ContactTechnicalSupport,
      title: (context) => support(context).technicalSupport,
    },
    [Screen.CONTENT_RENDERER]: {
      getComponent: () => ContentPage,
      // One screen serves many content pages, so its title depends on the key in the route's
      // params, which may be absent. The label for frequentQuestions sits in the support group of
      // the menu and is added to the about labels to make one lookup by key.
      title: (context, { params }) =>
        findPageTitle(
          context.content.aboutUs,
          { ...about(context), frequentQuestions: support(context).frequentQuestions },
          params?.key,
        ),
    },
    [Screen.FIND_DOCTOR]: {
      getComponent: () => FindDoctor,
      title: ({ content }) => content.menuLanding.sections.manageHealthcare.menuScreens.findCare,
    },
    [Screen.NONDISCRIMINATION]: {
      getComponent: () => Nondiscrimination,
      title: (context) => about(context).nonDiscrimination,
    },
    [Screen.PRIVACY_POLICY]: { getComponent: () => PrivacyPolicy, title: (context) => about(context).privacyPolicy },
    [Screen.TERMS_OF_USE]: { getComponent: () => TermsOfUse, title: (context) => about(context).termsOfUse },
  },
);
