/*
 * Maps each route of the feature to its screen and title, and reads the shared context through the
 * hook passed in. The landing takes its title from the content, a borough from its route
 * parameters.
 */
import { createFeatureStack } from '@core/navigation';

import { type QuillonServiceCentersParamList, Screen } from './contract';
import {
  type QuillonServiceCentersContextValue,
  useQuillonServiceCentersContextOnly,
} from './QuillonServiceCentersContext';
import { QuillonBorough } from './screens/QuillonBorough/QuillonBorough';
import { QuillonServiceCentersLanding } from './screens/QuillonServiceCentersLanding/QuillonServiceCentersLanding';

export const QuillonServiceCentersNavigator = createFeatureStack<
  QuillonServiceCentersContextValue,
  QuillonServiceCentersParamList
>(useQuillonServiceCentersContextOnly, {
  [Screen.QUILLON_SERVICE_CENTERS]: {
    // Being a function, it looks the component up only when called.
    getComponent: () => QuillonServiceCentersLanding,
    title: ({ content }) => content.landing.title,
  },
  [Screen.QUILLON_BOROUGH]: { getComponent: () => QuillonBorough, title: (_context, { params }) => params.borough },
});
