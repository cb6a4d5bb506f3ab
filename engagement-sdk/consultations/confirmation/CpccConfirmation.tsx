/*
 * Shows the call that was just booked or moved, with a link to move it and a button to the
 * dashboard. The booking comes from the state of the view model that the schedule page uses too,
 * so normally nothing needs to load. If that state has no booking, or one of another kind than the
 * route asks for, the page reads it first, and then shows the call, the failure or a note that
 * there is none.
 */
import { BodyCopy, Button, ButtonType, H1, ModalLoadingIndicator } from '@components';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { getStringProp } from '@core/utils';
import { ScrollView } from '@ui';

import { LoadedPage } from '../../components/LoadedPage';
import { EngagementRoutes } from '../../contract';
import { useContent, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { AppointmentCard } from '../AppointmentCard';
import { CpccEmailBanner } from './CpccEmailBanner';

/** After a call has been booked or moved. */
export function CpccConfirmation(props: Parameters<typeof useNavigationParams>[0]) {
  const params = useNavigationParams(props);
  const appointmentType = getStringProp(params, 'appointmentType');
  const [viewModel, state] = useViewModel('cpccScheduleAppointment');
  const { apiError, apiLoading, originalSelectedDateTime: booked } = state;
  const { carePlan, cpccContent } = useContent();
  const { messages } = cpccContent.cpccAppointmentContent;
  const styles = useStyles().cpccConfirmationStyles;

  // Keeps its identity until the type or the view model changes; otherwise the effect below would
  // run after each render.
  const load = useCallback(() => void viewModel.getEligibility(appointmentType), [appointmentType, viewModel]);
  // A link can lead here too, and a questionnaire after the other kind of call was booked.
  useEffect(() => {
    // Read from the view model and not from the rendered state, so that the effect doesn't depend
    // on the booking and run again whenever a load changes it.
    const { cpccData, originalSelectedDateTime } = viewModel.state;
    // Without a type in the route any booking will do. With CPCC_CMR in the route and CPCC_GIT in
    // the state, it loads.
    const isOther = appointmentType !== undefined && cpccData?.appointmentType !== appointmentType;
    if (!originalSelectedDateTime || isOther) load();
  }, [appointmentType, load, viewModel]);

  // The type comes from the loaded consultation, since the route may lack one. With isMoving the
  // schedule page opens with the choice of times already showing.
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
            <AppointmentCard appointment={booked} onReschedulePress={onReschedulePress} />
            <CpccEmailBanner showing={params.showEmailBanner !== false && !viewModel.isEmulatedUser} />
          </>
        )}
        {!booked && !apiLoading && (
          <LoadedPage error={apiError} hasContent={!apiError} loading={false} onRetry={load}>
            <BodyCopy>{messages.noCall}</BodyCopy>
          </LoadedPage>
        )}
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
