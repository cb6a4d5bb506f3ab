/*
 * Lets a member choose a time and book a call, or move the one already booked. CpccSchedule loads
 * on focus and decides between error, empty page and consultation; Consultation decides whether
 * the booking, the choice of times or both are shown; Scheduling sends the choice. They read the
 * same view model state, and keep only the opened day and the moving mode to themselves.
 */
import { BodyCopy, Button, ButtonType, H5, InlineAlert, ModalLoadingIndicator } from '@components';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { getStringProp } from '@core/utils';
import { EmptyState, ScrollView } from '@ui';

import { ApiErrorInlineAlert } from '../../components/ApiErrorInlineAlert';
import { useContent, useNavFocusEffect, useNavigationParams, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { useDigitalQuestionnaire } from '../../questionnaires/useDigitalQuestionnaire';
import { AppointmentCard } from '../AppointmentCard';
import { nameZone } from '../times';
import { AppointmentInfo } from './AppointmentInfo';
import { SlotPicker } from './SlotPicker';

/** The choice of a time, and the button that books it or moves the call to it. */
function Scheduling() {
  const [viewModel, state] = useViewModel('cpccScheduleAppointment');
  const { setAside } = useDigitalQuestionnaire().viewModel;
  const { buttons, messages } = useContent().cpccContent.cpccAppointmentContent;
  const styles = useStyles().cpccAppointmentInfoStyles;
  const { apiLoading, dateTime, hasBookingFailed, originalSelectedDateTime: booked, selectedDateTime } = state;
  // Undefined until the member picks a day, so that the day shown can follow the view model up to
  // then.
  const [opened, setOpened] = useState<string>();
  // The day the member opened wins, then the day of the chosen time, then the one the view model
  // proposes. With nothing opened, a choice on 2026-03-02 shows that day.
  const date = opened ?? selectedDateTime?.date ?? dateTime?.date ?? '';
  // A time chosen on another day is kept for who comes back to it, but out of sight it must not be booked.
  const chosen = selectedDateTime?.date === date ? selectedDateTime.slots[0]?.id : undefined;
  // The time already booked can be selected but not sent: with c booked, choosing c leaves the
  // button inactive and choosing a makes it active. It is also inactive during a request and for
  // an emulated user.
  const canBook = chosen && chosen !== booked?.slots[0]?.id && !apiLoading && !viewModel.isEmulatedUser;

  // An existing booking must be moved, as booking anew would ask for a second call. Both ways get
  // setAside for a questionnaire that may come next.
  const onBookPress = () => void (booked ? viewModel.updateAppointment(setAside) : viewModel.bookAppointment(setAside));
  return (
    <>
      <SlotPicker date={date} onDateChange={setOpened} />
      <View style={styles.footerContainer}>
        <H5 style={styles.noteHeaderText}>{messages.noteTitle}</H5>
        <BodyCopy
          styleOverrides={{ bodyCopy: styles.noteMessageText }}
        >{`${messages.note} ${nameZone(date)}.`}</BodyCopy>
        {hasBookingFailed && (
          <InlineAlert type="error">
            <BodyCopy>{messages.bookingFailed}</BodyCopy>
          </InlineAlert>
        )}
        <Button
          buttonText={booked ? buttons.change : buttons.schedule}
          onPress={onBookPress}
          styleOverrides={styles.button}
          testID="engagement.consultations.book"
          type={canBook ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_PRIMARY_INACTIVE}
        />
      </View>
    </>
  );
}

/**
 * A booking alone shows its card. While it is being moved, the card is marked as the old time and
 * the choice of times appears below. Without a booking the choice appears straight away, or a note
 * if no days are offered.
 */
function Consultation({ startsMoving }: { startsMoving: boolean }) {
  const [, { dateTimeList, originalSelectedDateTime: booked }] = useViewModel('cpccScheduleAppointment');
  const { messages } = useContent().cpccContent.cpccAppointmentContent;
  const styles = useStyles().cpccAppointmentInfoStyles;
  // startsMoving counts only at mounting. A later change of the route parameter doesn't reach this
  // state, but another kind of consultation does start afresh, because the parent uses the kind as
  // key.
  const [isMoving, setIsMoving] = useState(startsMoving);
  return (
    <>
      <AppointmentInfo />
      {booked && (
        <AppointmentCard
          appointment={booked}
          isCancelled={isMoving}
          onReschedulePress={isMoving || !dateTimeList?.length ? undefined : () => setIsMoving(true)}
        />
      )}
      {!booked && dateTimeList?.length === 0 && (
        <BodyCopy styleOverrides={{ bodyCopy: styles.descriptionText }}>{messages.noDays}</BodyCopy>
      )}
      {(!booked || isMoving) && dateTimeList && dateTimeList.length > 0 && <Scheduling />}
    </>
  );
}

/** Where members book, see and move a call with a pharmacist. */
export function CpccSchedule(props: Parameters<typeof useNavigationParams>[0]) {
  const params = useNavigationParams(props);
  const appointmentType = getStringProp(params, 'appointmentType');
  const [viewModel, state] = useViewModel('cpccScheduleAppointment');
  const { carePlan, commonErrors, cpccContent } = useContent();
  const { noCall, noCallText } = cpccContent.cpccAppointmentContent.messages;
  const styles = useStyles().cpccAppointmentInfoStyles;
  // Must keep its identity between renders, since the focus effect gets it as its callback. The
  // error's retry link uses it as well.
  const load = useCallback(() => void viewModel.getEligibility(appointmentType), [appointmentType, viewModel]);
  useNavFocusEffect(load);
  const { apiError, apiLoading, cpccData, hasBookingFailed } = state;

  // A booking that failed keeps the page, so that the member can choose another time below the
  // message. Any other error replaces the page, as what is booked may then be unknown, and offers
  // only to load again.
  if (apiError && !hasBookingFailed) {
    return (
      <View style={styles.contentContainer}>
        <ApiErrorInlineAlert
          apiErrorProps={{
            apiErrorResponse: apiError,
            defaultErrorLabel: 'uknGet',
            errorContent: commonErrors.errors.apiErrors,
            reloadButtonText: carePlan.carePlanDashboardContent.tryAgain,
          }}
          onPress={load}
        />
      </View>
    );
  }
  // The indicator lies over the page, so the consultation stays mounted during a reload and keeps
  // its opened day. The empty state waits until loading has ended without a consultation.
  return (
    <>
      <ModalLoadingIndicator isVisible={apiLoading} />
      <ScrollView styles={{ contentContainer: styles.contentContainer }}>
        {cpccData && <Consultation key={cpccData.appointmentType} startsMoving={params.isMoving === true} />}
        {!cpccData && !apiLoading && <EmptyState body={noCallText} title={noCall} />}
      </ScrollView>
    </>
  );
}
