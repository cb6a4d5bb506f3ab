/*
 * Shows the button that starts a booking, with an error alert above it when the start has failed,
 * and mounts the drawer for providers that are booked on an outside platform. The state and the
 * handlers come from useBookAppointmentButton. A press either leads on to the booking drawer
 * through the shared booking context, or fills externalBooking, which opens the drawer rendered
 * here.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Button, InlineAlert, ScrollViewContentNoPadding } from '@ui';

import type { Provider } from '../../services/types';
import { ExternalBookingDrawer } from './ExternalBookingDrawer';
import { useBookAppointmentButton } from './useBookAppointmentButton';

export interface BookAppointmentButtonProps {
  /**
   * Only an absent label falls back to the standard title; an empty string would be shown as it
   * is.
   */
  label?: string;
  provider: Provider;
  /**
   * Goes to the button and to the external drawer, which gives it to both of its own buttons.
   */
  testID?: string;
}

export function BookAppointmentButton({ label, provider, testID }: BookAppointmentButtonProps) {
  const booking = useBookAppointmentButton(provider);
  const { content, getIconNode, styles } = booking;

  return (
    <>
      {booking.showBookAppointment && (
        <ScrollViewContentNoPadding noExtraPadding>
          <View style={styles.container}>
            {booking.hasFailed && <InlineAlert type="error">{content.unavailable}</InlineAlert>}
            <View style={styles.buttonContainer}>
              <Button
                icon={getIconNode(Icon.CALENDAR)}
                inverted
                loading={booking.isStarting}
                onPress={booking.onPress}
                small
                styles={styles.buttonStyle}
                testID={testID}
                title={label ?? content.bookAppointmentButton}
              />
            </View>
          </View>
        </ScrollViewContentNoPadding>
      )}
      <ExternalBookingDrawer booking={booking.externalBooking} onClose={booking.onExternalClose} testID={testID} />
    </>
  );
}
