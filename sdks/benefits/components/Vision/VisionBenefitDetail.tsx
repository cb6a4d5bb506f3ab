/*
 * Lists a vision benefit's services as accordions, one per plan service, each comparing in-network
 * and out-of-network prices. Opening an accordion is recorded in analytics under its description.
 */
import { View } from 'react-native';

import { Accordion, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type VisionBenefit } from '../../contract';
import { NetworkColumns } from '../Details/NetworkColumns';

export function VisionBenefitDetail({ benefit }: { benefit: VisionBenefit }) {
  const {
    content,
    metrics,
    styles: { parts },
  } = useBenefitsContextOnly();
  const { inNetwork, outOfNetwork } = content.nonStrategicSourceSystemsBenefits;
  // Builds one network column. An undefined or empty price becomes the "not covered" text, so a
  // column is never blank for lack of a price.
  const price = (title: string, value?: string) => ({
    title,
    values: [value || content.costShareContent.costShareDisplayValues.notCovered],
  });

  // The toggle handler also runs on collapse, so tracking depends on `expanded`. The service code
  // is the accordion key and must be unique within the benefit.
  return (
    <View>
      {benefit.planServicesDetail.map(({ servicesDetail, visionServices: { code, description } }) => (
        <Accordion
          key={code}
          label={description}
          onVisibilityToggle={(expanded) =>
            expanded && metrics.trackAction(`${BENEFITS_TAGS.ACTIONS.VISION_SUMMARY_EXPAND} ${description}`)
          }
          styles={parts.accordion}
        >
          {servicesDetail.map((service) => (
            <View key={service.id} style={parts.stack}>
              <Text h4 role="heading">
                {service.description}
              </Text>
              <NetworkColumns
                columns={[price(inNetwork, service.inNetworkPrice), price(outOfNetwork, service.outNetworkPrice)]}
              />
            </View>
          ))}
        </Accordion>
      ))}
    </View>
  );
}
