/*
 * Holds the sections of provider information that need no request: each gets its strings as props
 * and lays them out as a list, a line or pairs. Most of the text and styling comes from the
 * finder's context.
 */
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { List, Text } from '@ui';

import { NoInfo } from '../../components/NoInfo/NoInfo';
import { ProviderInformationType } from '../../constants';
import { useProviderFinderContext, useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { splitLicense } from './splitLicense';

/**
 * Each license is split at the first " - ": "CA - MD20401" gives CA as heading and MD20401 below
 * it. Without a separator the whole string becomes the heading and the number is empty, which is
 * why the key falls back to the state.
 */
export function LicenseNumbers({ licenseNumbers }: { licenseNumbers: string[] }) {
  const { content, styles } = useProviderFinderContext('licenseNumbers');
  return (
    <View style={styles.container}>
      <Text style={styles.description}>{content.licenseDescription}</Text>
      {licenseNumbers.map(splitLicense).map(({ number, state }) => (
        <View key={number || state} style={styles.license}>
          <Text h5 role="heading">
            {state}
          </Text>
          <Text bodySmall>{number}</Text>
        </View>
      ))}
    </View>
  );
}

export function ProviderServices({ services }: { services: string[] }) {
  // Called before the early return, as hooks must run in the same order on each render; the visit
  // is thus also tracked when there are no services.
  useAnalyticsOnFocus({ tag: PROVIDER_FINDER_TAGS.STATES.PROVIDER_DETAILS_SERVICES });
  if (services.length === 0) return <NoInfo infoType={ProviderInformationType.SERVICES} />;
  return <List testID="providerfinder.providerInformation.services.list">{services}</List>;
}

export const PharmacyFeatures = ({ pharmacyFeatures }: { pharmacyFeatures: string[] }) => (
  <List testID="providerfinder.providerInformation.pharmacyFeatures.list">{pharmacyFeatures}</List>
);

export function CountiesServiced({ countiesServiced }: { countiesServiced: string[] }) {
  const { styles, testId } = useProviderFinderContext('countiesServiced');
  return (
    <List styles={{ container: styles.list }} testID={testId`list`}>
      {countiesServiced}
    </List>
  );
}

export function StatesServiced({ statesServiced }: { statesServiced: string[] }) {
  // Takes the styles of the whole finder, as the statesServiced entry is itself a style and not a
  // sheet of several.
  const { styles } = useProviderFinderContextOnly();
  return <Text style={styles.statesServiced}>{statesServiced.join(', ')}</Text>;
}
