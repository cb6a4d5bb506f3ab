/*
 * Shows the doses of a pass as an accordion, or a single line of text when there are none or the
 * member has hidden them.
 */
import { formatDate, formatLabel } from '@core/format';
import { Accordion, Text } from '@ui';

import { DoseRow } from '../../components/DoseRow';
import { useHealthPassContext } from '../../HealthPassContext';
import type { Dose } from '../../services/types';
import { HEALTH_PASS_TAGS } from '../../tags';

const { ACTIONS } = HEALTH_PASS_TAGS;

export function VaccineDetails({ doses }: { doses: Dose[] }) {
  const {
    content: { covidHealthPass: content },
    metrics,
    state,
    styles,
  } = useHealthPassContext();
  const { muted } = styles.healthPassLanding;
  // Having no doses wins over being hidden: a member with neither doses nor visible details reads
  // the noDoses text.
  if (doses.length === 0 || !state.isHealthPassVisible) {
    return (
      <Text bodySmall style={muted}>
        {doses.length === 0 ? content.noDoses : content.hidden}
      </Text>
    );
  }

  // Opening is tracked, closing is not. Doses are numbered by position, from 1, and empty parts
  // are dropped before joining, so a dose with a provider but no manufacturer shows the provider
  // without a stray dot.
  return (
    <Accordion
      expanded
      label={content.details}
      onVisibilityToggle={(expanded) => expanded && metrics.trackAction(ACTIONS.LANDING_EXPAND_DETAIL_ICON)}
    >
      {doses.map(({ date, manufacturer, provider }, index) => (
        <DoseRow key={index}>
          <Text h5>
            {[formatLabel(content.dose, { number: index + 1 }), formatDate(date)].filter(Boolean).join(' · ')}
          </Text>
          <Text bodySmall style={muted}>
            {[manufacturer, provider].filter(Boolean).join(' · ')}
          </Text>
        </DoseRow>
      ))}
    </Accordion>
  );
}
