import { View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { Button, Link, Text } from '@ui';

import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import { Section } from './Section';

const ACCOUNTS = [
  ['pharmacyAccountContainer', 'pharmacyAccount', AppUrl.OUTSTANDING_BALANCE],
  ['specialtyAccountContainer', 'specialityAccount', AppUrl.PHARMACY_SPECIALTY_INFORMATION],
] as const;

export function MakePayment() {
  const { content, getIconNode, styles } = usePharmacyContext();
  const texts = content.pharmacyLanding;
  const linkTo = usePharmacyLinks();

  return (
    <Section id="makePayment" title={texts.makePayment}>
      {ACCOUNTS.map(([id, label, path]) => (
        <View key={id} style={styles.makePaymentStyle.account} testID={`pharmacy.landing.${id}`}>
          <Text h5 style={styles.makePaymentStyle.label}>
            {texts[label]}
          </Text>
          <Button
            inverted
            small
            accessibilityLabel={`${texts.makePayment}, ${texts[label]}`}
            onPress={linkTo(path)}
            testID="pharmacy.landing.makePaymentButton"
            title={texts.makePayment}
          />
        </View>
      ))}
      <Link
        iconEnd
        icon={getIconNode(Icon.LOGIN)}
        label={texts.paymentHistory}
        onPress={linkTo(AppUrl.PHARMACY_PAYMENT_HISTORY)}
        testID="pharmacy.landing.paymentHistoryLink"
      />
    </Section>
  );
}
