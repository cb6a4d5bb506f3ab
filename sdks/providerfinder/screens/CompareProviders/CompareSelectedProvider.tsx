/*
 * Draws the head of a comparison column: avatar, name with titles, specialty, network status,
 * programs and tiers, with a button to replace the provider. It only displays the provider it is
 * given and leaves the replacing to the parent.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Button, Text } from '@ui';

import { ProviderAvatar } from '../../components/Avatar/ProviderAvatar';
import { ProviderTierInfo } from '../../components/ProviderTierInfo/ProviderTierInfo';
import { useNetworkStatus } from '../../hooks/useNetworkStatus';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderDetails } from '../../services/types';
import { getProviderNameWithTitles } from '../../utils/providerName';

interface CompareSelectedProviderProps {
  /**
   * Takes no argument: the parent binds the provider's id when it creates the callback.
   */
  onReplacePress: () => void;
  provider: ProviderDetails;
}

/** The head of a provider's column. */
export function CompareSelectedProvider({ onReplacePress, provider }: CompareSelectedProviderProps) {
  const { content, getIcon, styles, testId } = useProviderFinderContext('compareSelectedProvider');
  const describeNetworkStatus = useNetworkStatus();
  // The performance object has to be present, since it is destructured directly; its list of
  // programs may be missing, and then no program lines appear.
  const { elevatedPrograms, tiers } = provider.performance;

  // Only the first taxonomy is shown as the specialty, and a provider without one leaves that text
  // empty. Programs are keyed by code, so codes must differ within a provider. The replace button
  // looks the same in both columns, so its accessibility label adds the provider's name and its
  // test ID the provider's id.
  return (
    <View style={styles.container}>
      <View style={styles.details}>
        <ProviderAvatar provider={provider} />
        <Text h5 role="heading" style={styles.name}>
          {getProviderNameWithTitles(provider.providerName, provider.titles)}
        </Text>
        <Text bodySmall style={styles.networkStatus}>
          {provider.specialty?.taxonomies?.[0]?.name}
        </Text>
        <Text caption style={styles.networkStatus}>
          {describeNetworkStatus(provider)}
        </Text>
        {elevatedPrograms?.map(({ code, name }) => (
          <View key={code} style={styles.elevatedProgramItem}>
            {getIcon(Icon.RIBBON, { style: styles.elevatedProgramIcon })}
            <Text caption style={styles.elevatedProgramText}>
              {name}
            </Text>
          </View>
        ))}
        <ProviderTierInfo providerTiers={tiers} />
      </View>
      <Button
        accessibilityLabel={`${content.replace}, ${provider.providerName}`}
        inverted
        onPress={onReplacePress}
        small
        styles={styles.replaceButton}
        testID={testId(`replace-${provider.id}`)}
        title={content.replace}
      />
    </View>
  );
}
