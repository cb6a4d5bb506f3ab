import { useMemo } from 'react';

import { useCareContextOnly } from '../CareContext';
import { CareFeatures as Flag } from '../contract';

/** The sites that price care near the member, for plans without the provider finder. */
export const COST_TOOL_FLAGS = [Flag.BREVANT_COST_COMPARE, Flag.PROVIDER_FINDER_CASTLIGHT, Flag.CASTLIGHT];

/** What the member's plan offers in the care center. */
export function useCareAccess() {
  const { features } = useCareContextOnly();
  return useMemo(() => {
    const has = (...flags: Flag[]) => features.anyEnabled(flags);
    const hasTelehealth = has(Flag.HAS_PVO);
    const includesPrimaryCare = hasTelehealth && has(Flag.PVO_YWP);
    return {
      careTeam: has(Flag.CARE_TEAM),
      headwayVirtualCare: has(Flag.HEADWAY_VIRTUAL_CARE),
      pelloraOnline: hasTelehealth,
      reroRaro: has(Flag.VIRTUAL_PRIMARY_CARE, Flag.PROVIDER_FINDER, ...COST_TOOL_FLAGS),
      teleHealthUrgentCarePCP: includesPrimaryCare,
      telehealthUrgentCare: hasTelehealth && !includesPrimaryCare,
      urgentCare: has(Flag.VIRTUAL_PRIMARY_CARE),
      virtualPrimaryCare: has(Flag.VIRTUAL_PRIMARY_CARE),
      virtualVisit: has(Flag.TELEHEALTH),
    };
  }, [features]);
}
