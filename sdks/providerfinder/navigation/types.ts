import type { StackScreens } from '@core/navigation';

import type { ProviderFinderContextValue } from '../ProviderFinderContext';
import type { ProviderFinderParamList } from './routes';

/** One area's share of the finder's stack. */
export type ProviderFinderScreens = Partial<StackScreens<ProviderFinderContextValue, ProviderFinderParamList>>;
