/*
 * Lists the services a benefit includes and excludes and its limitations, each under its own
 * heading.
 */
import { View } from 'react-native';

import { List, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { NlpBenefitDetails } from '../../contract';

export function BenefitsNlpAdditionalInformation({
  excludedServices,
  includedServices,
  limitations,
}: Pick<NlpBenefitDetails, 'excludedServices' | 'includedServices' | 'limitations'>) {
  const {
    content: { benefitNlpSearchDetails: content },
    styles,
  } = useBenefitsContextOnly();
  // The array order is the order on screen. Each title also serves as the React key, so the three
  // texts must differ from one another.
  const lists = [
    { entries: includedServices, title: content.includedServicesTitle },
    { entries: excludedServices, title: content.excludedServicesTitle },
    { entries: limitations, title: content.limitationsTitle },
  ];
  // A missing list and an empty one are both skipped together with their heading, so no heading
  // stands without entries.
  return lists.map(({ entries, title }) =>
    entries?.length ? (
      <View key={title} style={styles.parts.stack}>
        <Text h5 role="heading">
          {title}
        </Text>
        <List bodySmall>{entries}</List>
      </View>
    ) : null,
  );
}
