import { Accordion, InlineBoundary } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';
import { useSelectedUserName } from '../../hooks/useSelectedUserName';
import { ExcludedServicesCard, type ExcludedServicesProps } from './ExcludedServicesCard';

const CARD_HEIGHT = 174;
const { COLLAPSE_SERVICES_NOT_INCLUDED, EXPAND_SERVICES_NOT_INCLUDED } = BENEFITS_TAGS.ACTIONS;

export function ExcludedServices(props: ExcludedServicesProps) {
  const { content, metrics, styles, theme } = useBenefitsContextOnly();
  const selectedUserName = useSelectedUserName();
  const label = content.excludedServices.servicesNotIncluded;
  const onExpandDetailsToggle = (expanded: boolean) =>
    metrics.trackAction(expanded ? EXPAND_SERVICES_NOT_INCLUDED : COLLAPSE_SERVICES_NOT_INCLUDED);

  return (
    <Accordion
      accessibilityLabel={`${selectedUserName} ${label}`}
      label={label}
      onVisibilityToggle={onExpandDetailsToggle}
      styles={styles.parts.accordion}
      testID={`benefits.planProgress.accordion-${label}`}
    >
      <InlineBoundary expectedHeight={CARD_HEIGHT * theme.scale}>
        <ExcludedServicesCard {...props} />
      </InlineBoundary>
    </Accordion>
  );
}
