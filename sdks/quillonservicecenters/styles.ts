/*
 * Gathers the feature's style builders into one function of the theme, whose result the components
 * read as styles from the context. They use its keys directly, as in sheets.map, so renaming a key
 * means changing them too.
 */
import type { Theme } from '@core/host';

import { transitIconStyles } from './components/transitIconStyles';
import {
  communityCenterCardStyles,
  quillonBoroughStyles,
  serviceCenterLegendStyles,
  serviceCentersMapStyles,
} from './screens/QuillonBorough/quillonBoroughStyles';
import { quillonServiceCentersLandingStyles } from './screens/QuillonServiceCentersLanding/quillonServiceCentersLandingStyles';

export const defaultStyles = (theme: Theme) => ({
  borough: quillonBoroughStyles(theme),
  communityCenterCard: communityCenterCardStyles(theme),
  legend: serviceCenterLegendStyles(theme),
  map: serviceCentersMapStyles(theme),
  quillonServiceCentersLanding: quillonServiceCentersLandingStyles(theme),
  transitIcon: transitIconStyles(theme),
});

/**
 * Derived from the function, so an added style sheet is typed at once.
 */
export type QuillonServiceCentersStyles = ReturnType<typeof defaultStyles>;
