/*
 * Renders one service center with its transit badges and the links for its address and phone
 * number, either in the list or over the map. The mode affects more than the looks, as it is also
 * built into the names of the metrics tags. Both links record the press first and then hand over
 * to the device.
 */
import { View } from 'react-native';

import { callPhoneNumber, openMap } from '@core/device';
import { Icon } from '@core/models';
import { Card, Link, Text } from '@ui';

import { TransitIcon } from '../../components/TransitIcon';
import type { ServiceCenter } from '../../content/serviceCenters';
import { QUILLON_SERVICE_CENTERS_TAGS as TAGS } from '../../contract';
import { useQuillonServiceCentersContextOnly } from '../../QuillonServiceCentersContext';
import type { ViewMode } from './useQuillonBorough';

export function CommunityCenterCard({ mode, serviceCenter }: { mode: ViewMode; serviceCenter: ServiceCenter }) {
  const { getIconNode, metrics, styles: sheets } = useQuillonServiceCentersContextOnly();
  const styles = sheets.communityCenterCard;
  const { address, location, phoneNumber, title, transit } = serviceCenter;

  function onAddressPress() {
    // In MAP mode this reads QUILLON_SERVICE_CENTERS_MAP_VIEW_ADDRESS_LINK. The tags need an entry
    // for every ViewMode, or the lookup no longer compiles.
    metrics.trackAction(TAGS.ACTIONS[`QUILLON_SERVICE_CENTERS_${mode}_VIEW_ADDRESS_LINK`]);
    // Directions lead to the coordinates, not to the address text.
    void openMap(location, { directions: true });
  }

  function onPhonePress() {
    metrics.trackAction(TAGS.ACTIONS[`QUILLON_SERVICE_CENTERS_${mode}_VIEW_PHONE_LINK`]);
    callPhoneNumber(phoneNumber);
  }

  // Choosing another marker changes the text of a card already on screen, so in MAP mode the title
  // is a polite live region that lets a screen reader announce the new center.
  return (
    <Card flat={mode === 'LIST'} styles={{ container: styles.card }} testID="quillonServiceCenters.center">
      <View style={styles.header}>
        <Text aria-live={mode === 'MAP' ? 'polite' : undefined} h4 role="heading" style={styles.title}>
          {title}
        </Text>
        <View style={styles.transit}>
          {transit.map((key) => (
            <TransitIcon key={key} showText transitIcon={key} />
          ))}
        </View>
      </View>
      <Link icon={getIconNode(Icon.MARKER)} label={address} onPress={onAddressPress} small />
      <Link icon={getIconNode(Icon.PHONE)} label={phoneNumber} onPress={onPhonePress} small />
    </Card>
  );
}
