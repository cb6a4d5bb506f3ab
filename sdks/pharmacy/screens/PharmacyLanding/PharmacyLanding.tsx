/*
 * Puts the pharmacy landing screen together: the menu header stays above the scroll area, which
 * holds the order status link, the sections and the privacy disclaimer. The sections take no
 * props; each reads what it needs from the pharmacy context, so they can be reordered here without
 * passing data around.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { NavigationLink, ScrollView, ScrollViewContentNoPadding, Text } from '@ui';

import { PharmacyMenuHeader } from '../../components/PharmacyMenuHeader';
import { Screen } from '../../contract';
import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import { ExpressCheckout } from './ExpressCheckout';
import { MakePayment } from './MakePayment';
import { ManagePrescription } from './ManagePrescription';
import { MorePharmacy } from './MorePharmacy';
import { YourPharmacyAction } from './YourPharmacyAction';

export function PharmacyLanding() {
  const { content, getIconNode, styles: sheets } = usePharmacyContext();
  const texts = content.pharmacyLanding;
  const styles = sheets.pharmacyLanding;
  // For `Screen.ORDER_STATUS` the hook returns a handler without asking `canLinkTo`, because that
  // screen belongs to this feature. The order status link therefore has a working press handler in
  // any host app.
  const linkTo = usePharmacyLinks();

  return (
    <View style={styles.container}>
      <PharmacyMenuHeader />
      <ScrollView>
        <ScrollViewContentNoPadding top>
          <View style={styles.orderStatusBand}>
            <NavigationLink
              icon={getIconNode(Icon.IN_TRANSIT)}
              label={texts.orderStatus}
              onPress={linkTo(Screen.ORDER_STATUS)}
              testID="pharmacy.landing.orderStatusLink"
            />
          </View>
        </ScrollViewContentNoPadding>
        <YourPharmacyAction />
        <ManagePrescription />
        <ExpressCheckout />
        <MakePayment />
        <MorePharmacy />
        <Text caption style={styles.disclaimer}>
          {texts.hipaaDisclaimer}
        </Text>
      </ScrollView>
    </View>
  );
}
