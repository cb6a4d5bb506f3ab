import { useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { getStringProp } from '@core/utils';

import type { Intervention } from '../services/endpoints';

/** A link without an id opens the member's current intervention. */
export const useInterventionId = () => getStringProp(useRoute().params, 'interventionId');

export function useInterventionLanding() {
  const [intervention, setIntervention] = useState<Intervention>();
  return { intervention, interventionId: useInterventionId(), setIntervention };
}
