/*
 * Draws the rows that getServiceDetails builds as a stack of label and value pairs, each followed
 * by a full-width divider. A row with a tooltip wraps its label in one that repeats the label as
 * its title; a row without shows the bare text. Labels serve as React keys, so they must differ
 * within one list.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { DetailRow, Tooltip } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitsNlpDivider } from '../../components/Search/BenefitsNlpDivider';
import type { getServiceDetails } from './serviceDetails';

export function BenefitsNlpServiceDetails({
  serviceDetails,
}: {
  serviceDetails: ReturnType<typeof getServiceDetails>;
}) {
  const { parts } = useBenefitsContextOnly().styles;
  return (
    <View style={parts.stack}>
      {serviceDetails.map(({ label, tooltip, value }) => (
        <Fragment key={label}>
          <DetailRow
            label={
              tooltip ? (
                <Tooltip body={tooltip} size="bodySmall" title={label}>
                  {label}
                </Tooltip>
              ) : (
                label
              )
            }
            value={value}
          />
          <BenefitsNlpDivider fullWidth />
        </Fragment>
      ))}
    </View>
  );
}
