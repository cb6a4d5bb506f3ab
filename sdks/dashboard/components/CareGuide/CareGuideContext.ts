import { createContext, use } from 'react';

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
  const value = use(CareGuideContext);
  if (!value) throw new Error('useDigitalCareGuide must be used within a DigitalCareGuideDrawer');
  return value;
}
