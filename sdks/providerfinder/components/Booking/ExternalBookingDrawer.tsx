/*
 * Tells the member that booking goes on elsewhere, and opens the provider's platform if they
 * agree. The booking prop both opens the drawer and supplies the name and the address, so the
 * parent closes it by clearing that prop in onClose.
 */
import { View } from 'react-native';

import { openOutside } from '@core/device';
import { formatMarkdown } from '@core/format';
import { Button, Drawer } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { BookingForm } from '../../services/types';

interface ExternalBookingDrawerProps {
  /** Absent while the drawer is closed. */
  booking: BookingForm | undefined;
  onClose: () => void;
  testID?: string;
}

/** Hands the member over to the platform on which the provider takes bookings. */
export function ExternalBookingDrawer({ booking, onClose, testID }: ExternalBookingDrawerProps) {
  const { content, styles } = useProviderFinderContext('bookAppointmentButton');
  // While closed there is no booking, and the empty object keeps this from throwing. The general
  // wording stands in only where the platform name is undefined.
  const { platformName = content.outsidePlatform, url } = booking ?? {};

  // Closes the drawer before leaving, so that it is no longer open when the member comes back.
  // Without an address nothing is opened, and the button is disabled as well.
  function leave() {
    onClose();
    if (url) openOutside(url);
  }

  return (
    <Drawer onRequestClose={onClose} title={content.externalDrawerTitle} visible={booking !== undefined}>
      <View style={styles.message}>
        <MarkdownRenderer content={formatMarkdown(content.externalPlatformMessage, { platformName })} />
      </View>
      <Button disabled={!url} external onPress={leave} testID={testID} title={content.continueButton} />
      <Button inverted onPress={onClose} testID={testID} title={content.cancelButton} />
    </Drawer>
  );
}
