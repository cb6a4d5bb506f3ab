/*
 * Shows one cost share entry as a heading with a column for each network group. Dental plans get
 * an accordion that starts open and reports toggling to metrics, and other plans get a flat card
 * without toggling.
 */
import { Benefits } from '@core/models';
import { Accordion, Card, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { NetworkColumns } from '../../components/Details/NetworkColumns';
import type { CostShareEntry } from '../../contract';
import { trackOnExpandPress } from '../../hooks/trackOnExpandPress';
import { formatNetworkValues } from '../../utils/coverage/detailTexts';

export function CostShareSection({ entry, planType }: { entry: CostShareEntry; planType: Benefits.CoverageTypeCode }) {
  const {
    metrics,
    styles: { parts },
  } = useBenefitsContextOnly();
  const { costShareValues, description } = entry;
  // An entry can cover several network types at once. Their names share one column title, each on
  // its own line, above the values they have in common.
  const columns = costShareValues.map(({ networkType, networkValues }) => ({
    title: networkType.join('\n'),
    values: formatNetworkValues(networkValues),
  }));

  if (planType === Benefits.CoverageTypeCode.DENTAL) {
    return (
      <Accordion
        expanded
        label={description}
        onVisibilityToggle={(expanded) => trackOnExpandPress(expanded, metrics, description)}
        styles={parts.accordion}
      >
        <NetworkColumns columns={columns} />
      </Accordion>
    );
  }
  return (
    <Card flat styles={parts.card}>
      <Text h4 role="heading">
        {description}
      </Text>
      <NetworkColumns columns={columns} />
    </Card>
  );
}
