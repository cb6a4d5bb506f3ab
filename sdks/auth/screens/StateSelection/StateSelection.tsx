/*
 * Lets the member choose a Tolva state from a sorted list of radio buttons. There is no button to
 * confirm: a selection is tracked, stored as the business context and followed by going back. The
 * list shows the member state held in the auth state as its current value.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { Business, TolvaStateCode } from '@core/models';
import { asEnumOrUndefined } from '@core/utils';
import { Radio, ScrollView, Text } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { AuthIllustrationAsset } from '../../illustrations';
import { AUTH_TAGS } from '../../tags';
import { listStates } from './stateNames';

export function StateSelection() {
  const { content, getIllustration, metrics, navigation, setBusinessContext, state, styles } = useAuthContext();
  const labels = content.stateSelection;
  useAnalyticsOnFocus({ tag: AUTH_TAGS.STATES.STATE_SELECTION });

  // The context is set before going back, so the update is already requested when the screen
  // beneath returns. The business is set together with the state, since the codes listed here all
  // belong to Tolva.
  function onSelect(stateCode: TolvaStateCode) {
    metrics.trackAction(AUTH_TAGS.ACTIONS.LOGIN_STATE_SELECTED, { state: stateCode });
    setBusinessContext({ business: Business.TOLVA, state: stateCode });
    navigation.goBack();
  }

  return (
    <ScrollView style={styles.stateSelection.container} testID="auth.stateSelection">
      {getIllustration(AuthIllustrationAsset.FAMILY_WITH_HEART, { style: styles.stateSelection.illustration })}
      <Text h3 role="heading" style={styles.stateSelection.description}>
        {labels.description}
      </Text>
      <Radio
        accessibilityLabel={labels.description}
        items={listStates(labels.states)}
        onValueChange={onSelect}
        value={asEnumOrUndefined(TolvaStateCode)(state.memberState)}
      />
    </ScrollView>
  );
}
