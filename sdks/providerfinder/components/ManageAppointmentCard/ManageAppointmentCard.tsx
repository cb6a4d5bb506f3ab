/*
 * Renders a card that leads to the appointment management screen, provided the member's
 * appointment summary counts at least one. The summary is a resource tied to a feature flag, and
 * the press is tracked before the navigation starts.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { useAsyncResourceWhen } from '@core/sdk';
import { CTACard } from '@ui';

import { ProviderFinderFeatures } from '../../contract';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

/** Leads someone with appointments to them. */
export function ManageAppointmentCard() {
  const { content, features, getIconNode, metrics, navigation, providerFinderService, state, styles, testId } =
    useProviderFinderContext('manageAppointmentCard');
  // The member picked in the finder goes before the signed-in profile. Without either, memberId is
  // undefined in the request.
  const memberId = state.selectedMemberUid ?? state.memberContext.profile?.primaryId;
  const [summaryReader] = useAsyncResourceWhen(
    features.isEnabled(ProviderFinderFeatures.FC_PROVIDER_APPOINTMENT_SCHEDULE),
    providerFinderService.getAppointmentSummary,
    { memberId },
  );
  // A summary that isn't there and a total of 0 end alike, with no card and no gap in its place.
  if (!summaryReader()?.total) return null;

  function onPress() {
    metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.MANAGE_APPOINTMENTS_LINK);
    navigation.navigate(Screen.MANAGE_APPOINTMENTS);
  }
  return (
    <View style={styles.container}>
      <CTACard
        icon={getIconNode(Icon.CALENDAR)}
        onPress={onPress}
        rightIcon={getIconNode(Icon.ANGLE_RIGHT)}
        subtitle={content.manageAppointmentsCardDescription}
        testID={testId('card')}
        title={content.manageAppointments}
      />
    </View>
  );
}
