import type { StackScreens } from '@core/navigation';

import type { ClaimsContextValue } from '../ClaimsContext';
import type { ClaimsParamList } from './routes';

/** One area's share of the claims stack. */
export type ClaimsScreens = Partial<StackScreens<ClaimsContextValue, ClaimsParamList>>;
