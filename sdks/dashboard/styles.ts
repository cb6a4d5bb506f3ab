import type { Theme } from '@core/host';

import { actionItemSheets } from './actionItems/styles';
import { headerSheets } from './components/Header/styles';
import { frameSheets } from './components/styles';
import { homeSheets } from './screens/Home/styles';
import { bannerSheets } from './widgets/banners/styles';
import { widgetSheets } from './widgets/styles';

/** One sheet for each part. `useDashboardPart(part)` gives a component the sheet and the texts of that name. */
export const defaultStyles = (theme: Theme) => ({
  ...actionItemSheets(theme),
  ...frameSheets(theme),
  ...headerSheets(theme),
  ...bannerSheets(theme),
  ...homeSheets(theme),
  ...widgetSheets(theme),
});

export type DashboardStyles = ReturnType<typeof defaultStyles>;
