/*
 * Declares the dashboard's screens and lets the features in the dashboard context decide which
 * component stands behind a route. The route names stay the same whichever variant is on, so
 * callers navigate without knowing it.
 */
import { createFeatureStack } from '@core/navigation';

import { hasAssistantHome, hasAssistantWebPage } from './components/Assistant/layouts';
import { type DashboardParamList, Screen } from './contract';
import { type DashboardContextValue, useDashboardContextOnly } from './DashboardContext';
import { GenAiHomeScreen, GenAiLandingScreen } from './screens/GenAiHome/GenAiHome';
import { GenAiWebView } from './screens/GenAiWebView/GenAiWebView';
import { GenerativeAiWebView } from './screens/GenerativeAiWebView/GenerativeAiWebView';
import { HomeScreen } from './screens/Home/Home';

export const DashboardNavigator = createFeatureStack<DashboardContextValue, DashboardParamList>(
  useDashboardContextOnly,
  {
    [Screen.LANDING]: {
      // The landing route opens on the assistant or on the usual home screen, depending on the
      // features.
      getComponent: ({ features }) => (hasAssistantHome(features) ? GenAiLandingScreen : HomeScreen),
      header: 'none',
      options: () => ({ statusBarStyle: 'dark' }),
      title: ({ content }) => content.homeScreen.title,
    },
    [Screen.GENERATIVE_AI]: {
      getComponent: ({ features }) => (hasAssistantWebPage(features) ? GenAiWebView : GenAiHomeScreen),
      options: ({ features }) => {
        // The same test as in `getComponent`, and the two must agree: the web page gets the
        // stack's header with a light status bar, and the assistant's home screen gets no header
        // and a dark one.
        const isWebPage = hasAssistantWebPage(features);
        return { headerShown: isWebPage, statusBarStyle: isWebPage ? 'light' : 'dark' };
      },
      title: ({ content }) => content.genAiContent.virtualAssistant,
    },
    [Screen.GENERATIVE_AI_WEBVIEW]: {
      // This route shows the same component whatever the features say.
      getComponent: () => GenerativeAiWebView,
      header: 'none',
      title: ({ content }) => content.genAiContent.virtualAssistant,
    },
  },
);
