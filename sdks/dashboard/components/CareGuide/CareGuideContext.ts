import { createContext } from 'react';

import { useRequiredContext } from '@core/hooks';

import type { DigitalCareGuideLevel } from './progress';

interface CareGuide {
  /** Reports that the member has been through the guide, and closes it. */
  finish: () => void;
  isFinishing: boolean;
  /** The levels that this member has, in order. */
  levels: DigitalCareGuideLevel[];
}

export const CareGuideContext = createContext<CareGuide | undefined>(undefined);

export function useDigitalCareGuide(): CareGuide {
  return useRequiredContext(CareGuideContext, 'useDigitalCareGuide must be used within a DigitalCareGuideDrawer');
}
