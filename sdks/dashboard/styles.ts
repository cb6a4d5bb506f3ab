/*
 * Merges the sheets of the dashboard's parts into one flat object, built from the theme. The parts
 * share a single namespace, so a sheet name must be unique among them: on a clash the later spread
 * replaces the earlier sheet whole, without merging their styles.
 */
import type { Theme } from '@core/host';

import { actionItemSheets } from './components/ActionItems/actionItemsStyles';
import { assistantSheets } from './components/Assistant/assistantStyles';
import { bottomSheets } from './components/Assistant/bottom/bottomStyles';
import { greetingSheets } from './components/Assistant/greeting/greetingStyles';
import { querySheets } from './components/Assistant/query/queryStyles';
import { careGuideSheets } from './components/CareGuide/careGuideStyles';
import { headerSheets } from './components/Header/headerStyles';
import { legacySheets } from './components/Legacy/legacyStyles';
import { frameSheets } from './components/sharedStyles';
import { bannerSheets } from './components/Widgets/banners/bannersStyles';
import { widgetSheets } from './components/Widgets/widgetsStyles';
import { homeSheets } from './screens/Home/homeStyles';

/** One sheet for each part. `useDashboardContext(part)` gives a component the sheet and the texts of that name. */
export const defaultStyles = (theme: Theme) => ({
  ...actionItemSheets(theme),
  ...assistantSheets(theme),
  ...bottomSheets(theme),
  ...greetingSheets(theme),
  ...querySheets(theme),
  ...careGuideSheets(theme),
  ...legacySheets(theme),
  ...frameSheets(theme),
  ...headerSheets(theme),
  ...bannerSheets(theme),
  ...homeSheets(theme),
  ...widgetSheets(theme),
});

/**
 * Inferred from the function, so a sheet added to a part is typed here with no further
 * declaration, and a renamed one breaks its readers at compile time.
 */
export type DashboardStyles = ReturnType<typeof defaultStyles>;
