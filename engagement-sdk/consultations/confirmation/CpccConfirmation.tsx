import { BodyCopy, Button, ButtonType, H1, ModalLoadingIndicator } from '@components';
import { useEffect } from 'react';
import { View } from 'react-native';

import { getStringProp } from '@core/utils';
import { ScrollView } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { AppointmentCard } from '../AppointmentCard';
import { CpccEmailBanner } from './CpccEmailBanner';

/** After a call has been booked or moved. */
export function CpccConfirmation(props: Parameters<typeof useNavigationParams>[0]) {
  const params = useNavigationParams(props);
  const appointmentType = getStringProp(params, 'appointmentType');
  const [viewModel, { apiLoading, originalSelectedDateTime: booked, timezone }] =
    useViewModel('cpccScheduleAppointment');
  const { carePlan, cpccContent } = useContent();
  const { messages } = cpccContent.cpccAppointmentContent;
  const styles = useStyles().cpccConfirmationStyles;

  // A link can lead here too.
  useEffect(() => {
    if (!viewModel.state.originalSelectedDateTime) void viewModel.getEligibility(appointmentType);
  }, [appointmentType, viewModel]);

  const onReschedulePress = () =>
    viewModel.navigateReplace({
      params: { appointmentType: viewModel.state.cpccData?.appointmentType, isMoving: true },
      routeName: EngagementRoutes.CPCC_SCHEDULE,
    });

  return (
    <>
      <ModalLoadingIndicator isVisible={apiLoading} />
      <ScrollView styles={{ contentContainer: styles.contentContainer }}>
        {booked && (
          <>
            <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.titleText }}>
              {messages.confirmationTitle}
            </H1>
            <BodyCopy styleOverrides={{ bodyCopy: styles.subtitleText }}>{viewModel.getShortDescription()}</BodyCopy>
            <AppointmentCard appointment={booked} onReschedulePress={onReschedulePress} timezone={timezone} />
            <CpccEmailBanner showing={params.showEmailBanner !== false && !viewModel.isEmulatedUser} />
          </>
        )}
        {!booked && !apiLoading && <BodyCopy>{messages.noCall}</BodyCopy>}
        <View style={styles.buttonContainer}>
          <Button
            buttonText={carePlan.carePlanDashboardContent.dashboard}
            onPress={() => viewModel.navigate(EngagementRoutes.DASHBOARD)}
            styleOverrides={styles.button}
            testID="engagement.consultations.dashboard"
            type={ButtonType.LARGE_PRIMARY_ACTIVE}
          />
        </View>
      </ScrollView>
    </>
  );
}
