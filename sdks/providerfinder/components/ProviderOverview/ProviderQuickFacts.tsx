/*
 * Shows the facts prepared by `useProviderQuickFacts` as rows with an icon, and leaves out those
 * without a value. Wording and choice of facts lie in the hook; here each fact is only given its
 * icon, title and place in the order.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { List } from '@ui';

import type { ProviderDetails } from '../../services/types';
import { FactLink, FactRow } from './FactRow';
import { useProviderQuickFacts } from './useProviderQuickFacts';

/** What a member wants to know of a provider at a glance. */
export function ProviderQuickFacts({ providerDetails }: { providerDetails: ProviderDetails }) {
  const facts = useProviderQuickFacts({ providerDetails });
  // The three lists have to be arrays even when nothing is known, as their length is read without
  // a check.
  const { accessibilities, content, styles, telehealthServices, testId, tiers } = facts;

  // Lists are tested with `length > 0`, since a bare 0 would be rendered as text outside a `Text`,
  // which React Native does not allow. Plain strings can be passed as children because `FactRow`
  // wraps them itself.
  return (
    <View style={styles.container}>
      {facts.specialty && (
        <FactRow icon={Icon.STETHOSCOPE} title={content.specialty}>
          <FactLink label={facts.specialty} onPress={facts.onSpecialtyPress} testID={testId`specialty`} />
        </FactRow>
      )}
      {facts.education && (
        <FactRow icon={Icon.HEALTH_BOOK} title={content.education}>
          {facts.education}
        </FactRow>
      )}
      {facts.genderRace ? (
        <FactRow icon={Icon.USER_MALE_CIRCLE} title={content.genderRace}>
          {facts.genderRace}
        </FactRow>
      ) : null}
      {facts.languages ? (
        <FactRow icon={Icon.LANGUAGE} title={content.languages}>
          {facts.languages}
        </FactRow>
      ) : null}
      {tiers.length > 0 && (
        <FactRow icon={Icon.LAYERS} title={content.tiers}>
          {tiers.join(', ')}
        </FactRow>
      )}
      {facts.isTeshalWANetworkProvider && <FactRow icon={Icon.GROUPS}>{content.teshalNetwork}</FactRow>}
      {telehealthServices.length > 0 && (
        <FactRow icon={Icon.VIDEO_CONFERENCE} title={content.telehealth}>
          {telehealthServices.join(', ')}
        </FactRow>
      )}
      {accessibilities.length > 0 && (
        <FactRow icon={Icon.WHEELCHAIR} title={content.accessibility}>
          <View style={styles.accessibilities}>
            <List bodySmall>{accessibilities}</List>
          </View>
        </FactRow>
      )}
    </View>
  );
}
