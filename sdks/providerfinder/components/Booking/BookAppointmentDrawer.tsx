/*
 * Draws the drawer in which a booking is filled in, reviewed and confirmed. The booking context
 * decides which step is shown, while useBookAppointmentDrawer supplies the title, the buttons and
 * whether the drawer may be closed. An error stands above the step, so it stays in sight whichever
 * step is current.
 */
import { View } from 'react-native';

import { Drawer, InlineAlert, LoadingIndicator, Text } from '@ui';

import { BookingForm } from '../BookingForm/BookingForm';
import { Confirmation } from '../BookingReview/Confirmation';
import { ReviewAppointment } from '../BookingReview/ReviewAppointment';
import { RepresentativeNotice } from '../RepresentativeNotice/RepresentativeNotice';
import { AnimatedStepContainer } from './AnimatedStepContainer';
import { BookingStep } from './bookingState';
import { useBookAppointmentDrawer } from './useBookAppointmentDrawer';

/**
 * A step without an entry here would leave Step undefined, and rendering that throws.
 */
const steps = {
  [BookingStep.CONFIRMATION]: Confirmation,
  [BookingStep.FORM]: BookingForm,
  [BookingStep.REVIEW]: ReviewAppointment,
};

/** Walks a booking through its steps, over the screen on which it was started. */
export function BookAppointmentDrawer() {
  const { booking, buttons, content, onRequestClose, styles, testId, title } = useBookAppointmentDrawer();
  const { currentStep, error, isLoading, isOpen, provider } = booking;
  // Step takes no props: each one has to get the booking from the context itself.
  const Step = steps[currentStep];

  // While isLoading is set, the indicator replaces the step, which unmounts it. Whatever must
  // outlive a submission therefore belongs in the booking state and not in the local state of a
  // step. Without a provider the drawer has no step to show.
  return (
    <Drawer
      buttons={buttons}
      onRequestClose={onRequestClose}
      scrollViewEnabled={false}
      styles={styles.drawer}
      testID={testId('drawer')}
      title={title}
      visible={isOpen}
    >
      <View style={styles.drawerContent}>
        {error ? (
          <InlineAlert type="error">
            <Text bodySmall>{error}</Text>
          </InlineAlert>
        ) : null}
        {currentStep === BookingStep.REVIEW && <RepresentativeNotice />}
        <AnimatedStepContainer currentStep={currentStep}>
          {isLoading ? (
            <View style={styles.loadingContainer}>
              <LoadingIndicator size="large" />
              <Text aria-live="polite" role="status">
                {content.loadingMessage}
              </Text>
            </View>
          ) : (
            provider && <Step />
          )}
        </AnimatedStepContainer>
      </View>
    </Drawer>
  );
}
