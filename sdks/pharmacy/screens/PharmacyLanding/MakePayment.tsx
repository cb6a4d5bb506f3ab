/*
 * Shows one payment row per account, followed by a link to the payment history. The accounts come
 * from a constant table, while wording and press handlers are looked up at render time.
 */
import { View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { Button, Link, Text } from '@ui';

import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import { Section } from './Section';

/**
 * `as const` keeps each `label` a literal type, so `texts[label]` is checked against the content
 * keys. The `testID` here goes on the row and tells the accounts apart, because the buttons inside
 * share one.
 */
const ACCOUNTS = [
  { label: 'pharmacyAccount', path: AppUrl.OUTSTANDING_BALANCE, testID: 'pharmacy.landing.pharmacyAccountContainer' },
  {
    label: 'specialityAccount',
    path: AppUrl.PHARMACY_SPECIALTY_INFORMATION,
    testID: 'pharmacy.landing.specialtyAccountContainer',
  },
] as const;

export function MakePayment() {
  const { content, getIconNode, styles } = usePharmacyContext();
  // Both buttons show the same title, so their accessibility label adds the account: "Make a
  // Payment, Pharmacy account".
  const texts = content.pharmacyLanding;
  const linkTo = usePharmacyLinks();

  return (
    <Section testID="pharmacy.landing.makePayment" title={texts.makePayment}>
      {ACCOUNTS.map(({ label, path, testID }) => (
        <View key={testID} style={styles.makePaymentStyle.account} testID={testID}>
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
