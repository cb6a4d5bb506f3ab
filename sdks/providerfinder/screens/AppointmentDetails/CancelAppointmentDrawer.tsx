/*
 * Asks for a reason, sends the cancellation and confirms it, all within one drawer.
 * `useCancelAppointment` holds the reason and the progress, and its `isCancelled` switches the
 * buttons, the step and the content together from the question to the confirmation. A failure
 * keeps the question open with an alert above it, so the member can try again with the same
 * reason.
 */
import { View } from 'react-native';

import { useAnnouncement } from '@platform/accessibility/useAnnouncement';
import { Drawer, InlineAlert, Radio, Text } from '@ui';

import { RepresentativeNotice } from '../../components/RepresentativeNotice/RepresentativeNotice';
import type { Appointment } from '../../services/types';
import { useCancelAppointment } from './useCancelAppointment';

interface CancelAppointmentDrawerProps {
  appointment: Appointment;
  formattedDateTime: string;
  mbrUid: string;
  /**
   * Called as soon as the cancellation succeeds, while the drawer is still open on its
   * confirmation. Closing is a separate step through `onRequestClose`.
   */
  onCancelled: (appointment: Appointment) => void;
  onRequestClose: () => void;
  visible: boolean;
}

export function CancelAppointmentDrawer({
  appointment,
  formattedDateTime,
  mbrUid,
  onCancelled,
  onRequestClose,
  visible,
}: CancelAppointmentDrawerProps) {
  const cancellation = useCancelAppointment({ appointment, mbrUid, onCancelled, onRequestClose });
  const { content, isCancelled, isSending, onClose, reason, reasons, setReason, styles, testId } = cancellation;
  // The text to announce stays blank until the cancellation succeeds, so the change of content is
  // announced at that moment and not when the drawer opens.
  const liveRegion = useAnnouncement(isCancelled ? content.cancelledTitle : '');
  // Serves both steps. In the question it is spread first, so that the "keep" title written after
  // it replaces this one.
  const closeButton = { inverted: true, onPress: onClose, title: content.closeButton };

  // While a request is under way, the drawer gets no close handler, and the keep button and the
  // reasons are disabled. The member therefore stays with the reason that was sent until its
  // outcome is shown.
  return (
    <Drawer
      buttons={
        isCancelled
          ? [closeButton]
          : [
              {
                disabled: !cancellation.canSubmit,
                loading: isSending,
                onPress: cancellation.onSubmit,
                testID: testId('confirmCancel'),
                title: content.cancelButton,
              },
              { ...closeButton, disabled: isSending, title: content.keepButton },
            ]
      }
      onRequestClose={isSending ? undefined : onClose}
      step={isCancelled ? 'cancelled' : 'question'}
      title={content.cancelTitle}
      visible={visible}
    >
      <View style={styles.drawerContent}>
        {isCancelled ? (
          <View {...liveRegion} role="status" style={styles.drawerSuccessContent}>
            <Text h3 role="heading" style={styles.drawerSuccessTitle}>
              {content.cancelledTitle}
            </Text>
            <Text style={styles.drawerDateTimeStrikethrough}>{formattedDateTime}</Text>
          </View>
        ) : (
          <>
            <RepresentativeNotice />
            {cancellation.failure && <InlineAlert type="error">{cancellation.failure}</InlineAlert>}
            <Text style={styles.drawerConfirmationMessage}>{content.confirmationMessage}</Text>
            <Text bold style={styles.drawerDateTime}>
              {formattedDateTime}
            </Text>
            <Text h5 style={styles.drawerReasonLabel}>
              {content.reasonLabel}
            </Text>
            <Radio
              accessibilityLabel={content.reasonLabel}
              disabled={isSending}
              items={reasons}
              onValueChange={setReason}
              value={reason}
            />
          </>
        )}
      </View>
    </Drawer>
  );
}
