/*
 * Draws a drawer with three ways to set the location: the device's position, a city or zip, or a
 * street address. The hook supplies the texts, the state and the handlers, and the drawer itself
 * keeps nothing. When the position is refused, an alert with a link to the app settings appears
 * above the buttons.
 */
import { Button, Drawer, InlineAlert, Link, Text } from '@ui';

import { type ChangeLocationDrawerProps, useChangeLocationDrawer } from './useChangeLocationDrawer';

/** The ways to say where care is needed. */
export function ChangeLocationDrawer({ onDismiss, visible }: ChangeLocationDrawerProps) {
  const {
    content,
    loadingGeoLocation,
    locationPermissionDenied,
    onUseAStreetAddressPress,
    onUseCityStateZipPress,
    onUseMyCurrentLocationPress,
    openSettings,
    setLocationPermissionDenied,
    styles,
    testId,
  } = useChangeLocationDrawer({ onDismiss, visible });

  // Hiding the drawer resets the refusal, so the alert from one visit does not greet the member at
  // the next opening.
  return (
    <Drawer
      onHide={() => setLocationPermissionDenied(false)}
      onRequestClose={onDismiss}
      testID={testId('drawer')}
      title={content.title}
      visible={visible}
    >
      {locationPermissionDenied && (
        <InlineAlert accessibleChildren networkRelated={false} type="error">
          <Text>{content.locationPermissionAlertMessage}</Text>
          <Link label={content.goToSettings} onPress={openSettings} styles={{ container: styles.goToSettings }} />
        </InlineAlert>
      )}
      <Button
        loading={loadingGeoLocation}
        onPress={onUseMyCurrentLocationPress}
        testID="useCurrentLocation"
        title={content.useMyCurrentLocation}
      />
      <Button inverted onPress={onUseCityStateZipPress} testID="useCityStateZip" title={content.cityStateZip} />
      <Button inverted onPress={onUseAStreetAddressPress} testID="useStreetAddress" title={content.streetAddress} />
    </Drawer>
  );
}
