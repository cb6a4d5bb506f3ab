import { InterventionContent } from './InterventionContent';
import { InterventionLayout } from './InterventionLayout';
import { useInterventionLanding } from './useInterventionLanding';

export function InterventionLanding() {
  const { intervention, interventionId, setIntervention } = useInterventionLanding();
  const isCurrent = !interventionId || intervention?.id === interventionId;
  return (
    <InterventionLayout intervention={isCurrent ? intervention : undefined} onInterventionLoad={setIntervention}>
      <InterventionContent onInterventionLoad={setIntervention} />
    </InterventionLayout>
  );
}
