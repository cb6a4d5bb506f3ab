import { createContext } from 'react';

import { useRequiredContext } from '@core/hooks';

import type { DigitalCareGuideLevel } from './progress';

interface CareGuide {
  /** Closes the guide without a report. */
  closeHandler: () => void;
  /** The levels that this member has, in order. */
  levels: DigitalCareGuideLevel[];
  setSubmitError: (hasFailed: boolean) => void;
}

export const CareGuideContext = createContext<CareGuide | undefined>(undefined);

export function useDigitalCareGuide(): CareGuide {
  return useRequiredContext(CareGuideContext, 'useDigitalCareGuide must be used within a DigitalCareGuideDrawer');
}
