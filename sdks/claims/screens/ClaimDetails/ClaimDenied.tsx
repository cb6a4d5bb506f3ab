/*
 * Offers the next steps after a denial: reading the reasons and learning how to appeal. The appeal
 * link is there in any case, the one to the reasons only if there are codes to show.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { NavigationLink } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { CLAIMS_TAGS, type ExplanationCode, Screen } from '../../contract';

export function ClaimDenied({ explanationCodes }: { explanationCodes: ExplanationCode[] }) {
  const { content, getIconNode, metrics, navigation } = useClaimsContext('claimDetails');

  // The codes travel as a route parameter, because the reasons screen shows what it is given and
  // loads nothing itself.
  function onReasonsPress() {
    metrics.trackAction(CLAIMS_TAGS.ACTIONS.DETAIL_DENIED_REASON);
    navigation.navigate(Screen.REASONS_FOR_CLAIM_DENIAL, { claimDenialReasons: explanationCodes });
  }

  return (
    <View>
      {explanationCodes.length > 0 && (
        <NavigationLink
          icon={getIconNode(Icon.HELP)}
          label={content.reasonsYourClaimWasDenied}
          onPress={onReasonsPress}
          testID="claims.details.reasonsForClaimDenial.link"
        />
      )}
      <NavigationLink
        icon={getIconNode(Icon.HONESTY)}
        label={content.howToAppeal}
        onPress={() => navigation.navigate(Screen.CLAIM_DENIED_APPEAL)}
        testID="claims.details.appeal.link"
      />
    </View>
  );
}
