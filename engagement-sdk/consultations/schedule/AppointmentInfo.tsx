/*
 * Shows the title and description of the consultation that the schedule view model has loaded, and
 * nothing until there is one. The kind of consultation picks the title, while the view model
 * supplies both the short and the long description.
 */
import { BodyCopy, BodyLink, H2 } from '@components';
import { useState } from 'react';
import { View } from 'react-native';

import { useContent, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { isReview } from '../appointments';

/** What the call is about, in short until the member asks for more. */
export function AppointmentInfo() {
  const [viewModel, { cpccData }] = useViewModel('cpccScheduleAppointment');
  const { buttons, messages } = useContent().cpccContent.cpccAppointmentContent;
  const styles = useStyles().cpccAppointmentInfoStyles;
  // Only goes from short to long, since the link disappears once it is pressed. A newly mounted
  // component starts short again.
  const [isLong, setIsLong] = useState(false);
  if (!cpccData) return null;
  return (
    <View style={styles.appointmentInfoContainer}>
      <H2 maxFontSizeMultiplier={1.4} styleOverrides={{ h2: styles.titleText }}>
        {isReview(cpccData) ? messages.cmrTitle : messages.gitTitle}
      </H2>
      <BodyCopy styleOverrides={{ bodyCopy: styles.descriptionText }}>
        {isLong ? viewModel.getDescription() : viewModel.getShortDescription()}
      </BodyCopy>
      {!isLong && (
        <BodyLink onPress={() => setIsLong(true)} styleOverrides={{ bodyLink: styles.readMoreText }}>
          {buttons.readMore}
        </BodyLink>
      )}
    </View>
  );
}
