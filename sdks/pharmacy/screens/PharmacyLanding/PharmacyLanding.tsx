import { View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { Button, Card, NavigationLink, ScrollView, ScrollViewContentNoPadding, Text } from '@ui';

import { PharmacyMenuHeader } from '../../components/PharmacyMenuHeader';
import { Screen } from '../../contract';
import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import { ExpressCheckout } from './ExpressCheckout';
import { ACTION_LINKS, MANAGE_LINKS, MORE_LINKS } from './links';
import { MakePayment } from './MakePayment';
import { Links, Section } from './Section';

export function PharmacyLanding() {
  const { content, getIconNode, styles: sheets } = usePharmacyContext();
  const texts = content.pharmacyLanding;
  const styles = sheets.pharmacyLanding;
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
        <Card>
          <Text h4 role="heading" style={styles.actionIntro}>
            {texts.pharmacyAction}
          </Text>
          <Links links={ACTION_LINKS} />
          <View style={styles.actionButton}>
            <Button
              small
              onPress={linkTo(AppUrl.REFILL_RENEW)}
              testID="pharmacy.landing.managePharmacyButton"
              title={texts.manageButton}
            />
          </View>
        </Card>
        <Section id="managePrescription" title={texts.subHeader}>
          <Links links={MANAGE_LINKS} />
        </Section>
        <ExpressCheckout />
        <MakePayment />
        <Section id="morePharmacy" title={texts.morePharmacy}>
          <Links links={MORE_LINKS} />
        </Section>
        <Text caption style={styles.disclaimer}>
          {texts.hipaaDisclaimer}
        </Text>
      </ScrollView>
    </View>
  );
}
