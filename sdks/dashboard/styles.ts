import type { Theme } from '@core/host';

import { actionItemSheets } from './actionItems/styles';
import { bottomSheets } from './assistant/bottom/styles';
import { greetingSheets } from './assistant/greeting/styles';
import { querySheets } from './assistant/query/styles';
import { assistantSheets } from './assistant/styles';
import { careGuideSheets } from './careGuide/styles';
import { headerSheets } from './components/Header/styles';
import { frameSheets } from './components/styles';
import { legacySheets } from './legacy/styles';
import { homeSheets } from './screens/Home/styles';
import { bannerSheets } from './widgets/banners/styles';
import { widgetSheets } from './widgets/styles';

/** One sheet for each part. `useDashboardPart(part)` gives a component the sheet and the texts of that name. */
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

export type DashboardStyles = ReturnType<typeof defaultStyles>;
