/*
 * Lays out the invitation from what useDependent returns and keeps no state of its own. The
 * question comes first, then an error if there is one, then the answers. While an answer is being
 * sent, a loading indicator replaces the buttons and the link, so a second answer cannot be
 * pressed in the meantime.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Icon } from '@core/models';
import { Button, Illustration, InlineAlert, Link, LoadingIndicator, ScrollView, Text } from '@ui';

import { FAMILY_ACCOUNTS_ANALYTICS } from '../../tags';
import { dependentStyles } from './dependentStyles';
import { type DependentProps, useDependent } from './useDependent';

/** A head of household's invitation, as the adult who was invited sees it. */
export function Dependent(props: DependentProps) {
  // The rest object gathers the press and dismiss handlers, which the controls below wire up by
  // name.
  const { content, getIconNode, headOfHouseholdName, isLoading, showErrorAlert, theme, ...actions } =
    useDependent(props);
  // The styles are built from the theme at each render, so a new colour scheme or scale takes
  // effect with the next one.
  const styles = dependentStyles(theme);
  useAnalyticsOnFocus({ tag: FAMILY_ACCOUNTS_ANALYTICS.STATES.INVITATION });

  // The error alert does not depend on isLoading. Once loading is over, the answers are back even
  // if the alert is still open, and the member can try again without dismissing it first.
  return (
    <ScrollView styles={{ contentContainer: styles.page }} testID="interstitialScreens.familyLink.dependent">
      <View style={styles.question}>
        <Illustration icon={getIconNode(Icon.FAMILY)} width={180} />
        <Text h1 role="heading" style={styles.text} testID="interstitialScreens.familyLink.dependent.invitationTitle">
          {formatLabel(content.invitationTitle, { headOfHouseholdName })}
        </Text>
        <Text style={styles.text} testID="interstitialScreens.familyLink.dependent.invitationDescription">
          {formatLabel(content.invitationDescription, { headOfHouseholdName })}
        </Text>
      </View>
      {showErrorAlert && (
        <InlineAlert onDismiss={actions.onDismissErrorAlert} type="error">
          {content.invitationErrorAlert}
        </InlineAlert>
      )}
      <View style={styles.controls}>
        {isLoading ? (
          <LoadingIndicator size="large" />
        ) : (
          <>
            <Button
              onPress={actions.onApprovePress}
              testID="interstitialScreens.familyLink.dependent.approveButton"
              title={content.approve}
            />
            <Button
              inverted
              onPress={actions.onDeclinePress}
              testID="interstitialScreens.familyLink.dependent.declineButton"
              title={content.decline}
            />
            <Link
              icon={getIconNode(Icon.APPOINTMENT_REMINDERS)}
              label={content.remindMeLater}
              onPress={actions.onRemindMeLaterPress}
              styles={{ container: styles.link }}
              testID="interstitialScreens.familyLink.dependent.remindMeLaterLink"
            />
          </>
        )}
      </View>
    </ScrollView>
  );
}
