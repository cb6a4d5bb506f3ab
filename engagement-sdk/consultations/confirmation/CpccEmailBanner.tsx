/*
 * Shows a notice with a link for the e-mail address, or nothing when the caller passes showing as
 * false. A press records the event under the confirmation route and then opens, through
 * ssoNavigate, the target that the content texts supply.
 */
import { View } from 'react-native';

import { Engagement } from '@core/models';
import { system } from '@platform/system';
import { InlineAlert, Link, Text } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useEngagementSdk, useStyles } from '../../core/hooks';
import { CMRAnalytics } from '../../questionnaires/config/analytics';

/** Invites the member to see to the address that the reminder goes to. */
export function CpccEmailBanner({ showing }: { showing: boolean }) {
  const { ssoNavigate, track } = useEngagementSdk();
  const { buttons, messages } = useContent().cpccContent.cpccAppointmentContent;
  const styles = useStyles().cpccConfirmationStyles;
  // Comes after the hooks, so that showing can change between renders without changing their
  // order.
  if (!showing) return null;

  const onPress = () => {
    track(EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION, CMRAnalytics.EMAIL_UPDATE);
    // The target is part of the content, in messages.payload, so it changes there and not here.
    ssoNavigate({ ssoSubType: 'web', ssoType: Engagement.SsoType.AppLink, url: messages.payload });
  };
  // On iOS the first text is made one accessible element. The link stands in a View of its own,
  // outside that element, so that it can still be reached by itself.
  return (
    <InlineAlert>
      <View accessible={system.isIOS} role="alert">
        <Text body>{messages.text}</Text>
      </View>
      <View style={styles.linkContainer}>
        <Link
          accessibilityLabel={messages.clickHereMessage}
          label={buttons.clickButton}
          onPress={onPress}
          role="link"
          styles={{ container: styles.alertLink }}
          testID={buttons.clickButton}
        />
        <Text body>{messages.message}</Text>
      </View>
    </InlineAlert>
  );
}
