import { useState } from 'react';

import type { Intervention } from '../services/endpoints';
import { InterventionContent } from './InterventionContent';
import { InterventionLayout } from './InterventionLayout';

export function InterventionLanding() {
  const [intervention, setIntervention] = useState<Intervention>();
  return (
    <InterventionLayout intervention={intervention} onInterventionLoad={setIntervention}>
      <InterventionContent onInterventionLoad={setIntervention} />
    </InterventionLayout>
  );
}
