/*
 * Shows a booked day with its time and time zone, either as the standing call or, with
 * isCancelled, as the one so far. It loads and changes nothing itself: the parent hands in the
 * appointment and decides with onReschedulePress whether the member can start to move it.
 */
import { BodyCopy, BodyLink, H3 } from '@components';
import { Image, View } from 'react-native';

import { formatTimeOfDay } from '@core/format';

import type { DaySlots } from '../clients/SlotApi';
import { useContent, useImages, useLocale, useStyles } from '../core/hooks';
import { formatDay, nameZone } from './times';

interface AppointmentCardProps {
  appointment: DaySlots;
  /** Another time is about to take its place. */
  isCancelled?: boolean;
  /**
   * Left out, both the line about moving and its link are missing.
   */
  onReschedulePress?: () => void;
}

/** The booked day and time. */
export function AppointmentCard({ appointment, isCancelled, onReschedulePress }: AppointmentCardProps) {
  const { consultation } = useImages().png;
  const { buttons, messages } = useContent().cpccContent.cpccAppointmentContent;
  const locale = useLocale();
  const styles = useStyles().cpccAppointmentCardStyles;
  // Only the first slot counts as the booked one. If the list is empty, slot is undefined and the
  // card shows the day without a time. The zone is named from the appointment's own date, because
  // it can differ between summer and winter.
  const [slot] = appointment.slots;
  return (
    <View style={styles.cardContainer}>
      <Image aria-hidden source={consultation} style={styles.maskImage} />
      <BodyCopy styleOverrides={{ bodyCopy: styles.greyText }}>
        {isCancelled ? messages.bookedSoFar : messages.bookedFor}
      </BodyCopy>
      <H3 styleOverrides={{ h3: isCancelled ? styles.cancelDateText : styles.appointmentDateText }}>
        {formatDay(appointment.date, locale)}
      </H3>
      {slot && (
        <BodyCopy styleOverrides={{ bodyCopy: isCancelled ? styles.cancelTimeText : styles.appointmentTimeText }}>
          {`${formatTimeOfDay(slot.startTime, locale)} ${nameZone(appointment.date)}`}
        </BodyCopy>
      )}
      {onReschedulePress && (
        <>
          <BodyCopy styleOverrides={{ bodyCopy: styles.rescheduleText }}>{messages.reschedule}</BodyCopy>
          <BodyLink onPress={onReschedulePress} styleOverrides={{ bodyLink: styles.rescheduleLink }}>
            {buttons.reschedule}
          </BodyLink>
        </>
      )}
    </View>
  );
}
