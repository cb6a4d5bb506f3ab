import type { StackScreens } from '@core/navigation';

import type { MyHealthDashboardContextValue } from '../MyHealthDashboardContext';
import type { MyHealthDashboardParamList } from './routes';

/** One part's share of the stack. */
export type DashboardScreens = Partial<StackScreens<MyHealthDashboardContextValue, MyHealthDashboardParamList>>;
